using Tembra.Games.Guided.Framed;
using Tembra.Games.Guided.Game553;

namespace Tembra.Games.Guided.Game548;

/// <summary>In challenge 1 the two options wiggle in turn, each for as long as it is spoken of.</summary>
public sealed class Override_GP_Game_548_ChallengeController : ThreeFramesController
{
    private const int CyclesPerSecond = 2;

    /// <summary>For challenges 1, 2 and 3.</summary>
    public required IReadOnlyList<Sprite> frameSprites;

    public required float firstOppWiggleDuration;
    public required float secondOppWiggleDuration;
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

    public void WiggleObjectInOppOneLeft(SceneObject obj) => WiggleFor(obj, firstOppWiggleDuration);

    public void WiggleObjectInOppOneRight(SceneObject obj) => WiggleFor(obj, secondOppWiggleDuration);

    private void WiggleFor(SceneObject obj, float seconds) =>
        Wiggles.Shake(obj, seconds, CyclesPerSecond * (int)seconds);
}
