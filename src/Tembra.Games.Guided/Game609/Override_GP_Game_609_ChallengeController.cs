using Tembra.Games.Guided.Hinting;

namespace Tembra.Games.Guided.Game609;

/// <summary>Options without frames, some of which are ruled out and cannot be tapped.</summary>
public sealed class Override_GP_Game_609_ChallengeController : RotatingCardsController
{
    private const int AllInPlayChallenge = 3;
    private const float RuledOut = 0.2f;

    /// <summary>By challenge.</summary>
    public required GP_Game_609_InteractionObjectName[] interactionObjectName;

    protected override HintMoments HintMoments => HintMoments.AfterQuestion;
    protected override double HintWiggleTime => Wiggler.ShakeTime;

    public override void FadeInAllOptions() => FadeEverySprite(Options, 1, CardFadeTime);

    public void Fadeoptions(int fadeObjId) => Fade(OptionObject(fadeObjId), RuledOut, CardFadeTime);

    public void FadeOutCorrectObject() => FadeOptions(option => option.IsCorrect, CardFadeTime, 0);

    protected override void OnChallengeStarting(int challenge)
    {
        if (challenge != AllInPlayChallenge)
            TurnOffCollider(interactionObjectName[challenge - 1].name);
    }

    private void TurnOffCollider(string[] names)
    {
        foreach (var option in Options.Select(option => option.interactionObject))
            if (names.Contains(option.Name))
                option.Require<Collider>().Enabled = false;
    }
}

/// <summary>The options that cannot be tapped in one challenge.</summary>
public sealed class GP_Game_609_InteractionObjectName
{
    public required string[] name;
}
