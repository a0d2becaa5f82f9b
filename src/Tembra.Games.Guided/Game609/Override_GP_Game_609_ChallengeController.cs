using Tembra.Games.Sets.MiddleCards;

namespace Tembra.Games.Guided.Game609;

/// <summary>Options without frames, some of which are ruled out and cannot be tapped.</summary>
public sealed class Override_GP_Game_609_ChallengeController : CardsController
{
    private const int AllInPlayChallenge = 3;
    private const float RuledOut = 0.2f;

    /// <summary>By challenge.</summary>
    public required GP_Game_609_InteractionObjectName[] interactionObjectName;

    public override PlayRules PlayRules { get; } =
        PlayRules.Cards with
        {
            HintMoments = HintMoments.AfterQuestion,
            HintTime = Wiggler.ShakeTime,
        };

    private IEnumerable<SceneObject> RuledOutOptions =>
        Options
            .Select(option => option.interactionObject)
            .Where(option => interactionObjectName[ChallengeId - 1].name.Contains(option.Name));

    public override void FadeInAllOptions() => FadeEverySprite(Options, 1, CardFadeTime);

    public void Fadeoptions(int fadeObjId) => Fade(OptionObject(fadeObjId), RuledOut, CardFadeTime);

    public void FadeOutCorrectObject() => FadeOptions(option => option.IsCorrect, CardFadeTime, 0);

    protected override void OnChallengeStarting(int challenge)
    {
        if (challenge == AllInPlayChallenge)
            return;
        foreach (var option in RuledOutOptions)
            option.Require<Collider>().Enabled = false;
    }

    protected override void BringOptionsBack()
    {
        base.BringOptionsBack();
        foreach (var option in RuledOutOptions)
            Fade(option, RuledOut);
    }
}

/// <summary>The options that cannot be tapped in one challenge.</summary>
public sealed class GP_Game_609_InteractionObjectName
{
    public required string[] name;
}
