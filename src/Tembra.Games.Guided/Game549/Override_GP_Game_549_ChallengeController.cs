using Tembra.Games.Guided.Framed;
using Tembra.Games.Guided.Game553;

namespace Tembra.Games.Guided.Game549;

/// <summary>A map lies above the options; challenge 2 has one of its own.</summary>
public sealed class Override_GP_Game_549_ChallengeController : ThreeFramesController
{
    private const int ChallengeWithSecondMap = 2;

    /// <summary>For challenges 1, 2 and 3.</summary>
    public required IReadOnlyList<Sprite> frameSprites;

    /// <summary>The paper, with the two maps as its children.</summary>
    public required SceneObject mapParent;

    public override PlayRules PlayRules { get; } = PlayRules.HandLed with { Cheer = Cheer.Sound | Cheer.Reward };

    protected override IReadOnlyList<Sprite> ChallengeFrames => frameSprites;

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

    public void FadeInMapParent() => Fade(mapParent, 1);

    public void FadeInMap() => Fade(mapParent.Children[ChallengeId == ChallengeWithSecondMap ? 1 : 0], 1);

    public void FadeOutMap()
    {
        foreach (var part in mapParent.Children.Prepend(mapParent))
            Fade(part, effectManagerInstance.fadeValue);
    }
}
