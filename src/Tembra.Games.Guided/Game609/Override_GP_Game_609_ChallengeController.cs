/*
 * Takes one option out of play in the challenges that have one: its collider goes off at the
 * start, and it turns faint when the scene calls Fadeoptions.
 */
using Tembra.Games.Guided.Sets.MiddleCards;

namespace Tembra.Games.Guided.Game609;

/// <summary>Options without frames, of which the first challenges rule one out.</summary>
public sealed class Override_GP_Game_609_ChallengeController : CardsController
{
    private const float Faint = 0.2f;

    /// <summary>By challenge, what cannot be tapped.</summary>
    public required SceneObject?[] ruledOut;

    protected override PlayRules CardRules { get; } =
        MiddleCardRules with
        {
            HintMoments = HintMoments.AfterQuestion,
            HintTime = Wiggler.ShakeTime,
            RevealTime = 0.4,
        };

    private SceneObject? RuledOut => ruledOut[ChallengeId - 1];

    public void Fadeoptions() => Fade(RuledOut, Faint);

    protected override void OnChallengeStarting(int challenge) => RuledOut?.Require<Collider>().Enabled = false;

    protected override void BringOptionsBack()
    {
        // The base comes first, so that the ruled-out option ends up faint again after the others
        // return.
        base.BringOptionsBack();
        Fadeoptions();
    }
}
