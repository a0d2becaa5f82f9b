using Tembra.Games.Sets.Given;

namespace Tembra.Games.Guided.Game630;

/// <summary>Each challenge has its word above the options, which fades when the challenge is answered or skipped.</summary>
public sealed class Override_GP_Game_630_ChallengeController : GivenController
{
    /// <summary>By challenge.</summary>
    public required SceneObject[] topwords;

    public override PlayRules PlayRules { get; } =
        PlayRules.GivenHint with
        {
            DemoOption = 1,
            Cheer = Cheer.Sound | Cheer.Reward,
            ThirdWrongAnswer = GiveUpRule.Passed with { TurnsAvatar = false },
        };

    protected override bool PassesOverFirstHint => false;

    protected override void OnChallengeEnding(int challenge) => FadesnewObjectGiven(topwords[challenge - 1]);

    protected override void OnAnswerSeen(int challenge) => OnChallengeEnding(challenge);
}

public sealed class GP_Game_630_BackGroundSprite : BackGroundSprite;
