/*
 * Runs the subtraction rounds on top of EquationController. The scene's timeline calls its public
 * methods: activateOption and updateGreenButtonTimmer open a round for play, and
 * updateOptionOnChallengeComplete clears it after a right answer. The overrides add to what the
 * base does as a challenge starts, as its question ends and as its feedback ends. The small
 * classes at the end give the shared option, boxed number, button and animal their form for this
 * game.
 */
using Tembra.Games.Sets.EquationBoxes;

namespace Tembra.Games.Challenge.Game484;

/// <summary>The equation game for differences, whose numbers the timeline brings in and takes away.</summary>
public sealed class ChallengeController_Game_484 : EquationController
{
    private const int LastChallenge = 5;

    /// <summary>Holds the poofs of each challenge, one for each of its options.</summary>
    public required SceneObject optionPoofGameObject;

    protected override int[][] Backgrounds { get; } =
    [
        [1, 0, 2],
        [3, 5, 2],
        [5, 4, 2],
        [1, 0, 2],
        [3, 1, 2],
    ];

    protected override double SwapTime => 0.18;

    protected override void OnChallengeStarting(int challenge)
    {
        base.OnChallengeStarting(challenge);
        // The flag is only ever raised here. In challenge 1 it keeps the value the base call left,
        // and updateGreenButtonTimmer raises it later from the timeline.
        manageGreenButtonCheck |= challenge != 1;
    }

    public override void QuestionFinished()
    {
        // Sets the same two flags as the timeline's own signal, so doing it twice changes nothing,
        // and the options are on before the base ends the question.
        activateOption();
        base.QuestionFinished();
    }

    protected override void OnFeedbackOver(int challenge)
    {
        ShowPoofs(false);
        // True only in challenge 5. After the feedback of challenges 1 to 4 the options go off
        // until activateOption turns them on again.
        OptionGroup.Active = ChallengeId == LastChallenge;
    }

    public void activateOption() => board.optionGameObject.Active = OptionGroup.Active = true;

    public void updateGreenButtonTimmer() => manageGreenButtonCheck = true;

    public void updateOptionOnChallengeComplete()
    {
        ResetEquation();
        // The scene makes one holder per round with ForRound. A challenge without a holder would
        // throw here.
        foreach (var poof in optionPoofGameObject.InRound(ChallengeId)!.Children)
            poof.Active = true;
        foreach (var part in OptionGroup.Children)
            part.GoSoftly(0.2);
    }

    public void DestroyCollider(SceneObject animal) => animal.Get<PolygonCollider>()?.Destroy();

    protected override void updateAnswerSprite(int challengeIndex)
    {
        base.updateAnswerSprite(challengeIndex);
        // Shrinks the parent, which is what the scene's timeline later grows back to 1. In
        // challenge 5 the first option is skipped and keeps its scale.
        foreach (var option in Options.Skip(ChallengeId == LastChallenge ? 1 : 0))
            option.interactionObject.Parent!.Scale = Vector2.Zero;
    }

    protected override void OnSwap(SceneObject option) =>
        Fade(option.Parent!.Child(EquationOption.Print), 0, seconds: 0);
}

public sealed class InteractionManager_Game_484 : EquationOption
{
    public override bool ShowsCompanionWhenCarried => false;
}

public sealed class AnswerInteractionManager_Game_484 : BoxedNumber;

public sealed class GreenButtonInteractionManager_Game_484 : EquationButton;

public sealed class Game_484_InteractionManager : BouncingAnimal
{
    protected override Animator Resting => Owner.Require<Animator>();
}
