using Tembra.Games.Guided.Framed;

namespace Tembra.Games.Guided.Game553;

/// <summary>The right option keeps its size, and a big option's picture shows from the start until a skip dims it.</summary>
public class Override_GP_Game_553_ChallengeController : ThreeFramesController
{
    /// <summary>For challenges 1, 2 and 3.</summary>
    public required IReadOnlyList<Sprite> frameSprites;

    protected override IReadOnlyList<Sprite> ChallengeFrames => frameSprites;
    protected static readonly PlayRules GPGame553Rules = PlayRules.HandLed with { Cheer = Cheer.Sound | Cheer.Reward };

    public override PlayRules PlayRules => GPGame553Rules;
    protected override bool AnswerStopsWiggle => false;

    protected override void OnOptionsShown(int challenge)
    {
        foreach (var option in BigOptions)
            option.interactionObject.Picture().Color = Color.White;
        base.OnOptionsShown(challenge);
    }

    protected override void OnCorrect(Answer answer)
    {
        base.OnCorrect(answer);
        // Where every tap dips its option, a second dip would leave it small.
        if (answer.Challenge == 1 && !effectManagerInstance.isMouseOverEffect)
            StartRoutine(() => VisualEffetManager.MouseOverEffect(answer.Object));
    }

    protected override void FadeOptionsForSkip()
    {
        foreach (var option in BigOptions)
            Fade(option.interactionObject, effectManagerInstance.fadeValue);
        base.FadeOptionsForSkip();
    }
}
