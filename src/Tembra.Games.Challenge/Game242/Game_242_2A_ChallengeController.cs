using Tembra.Games.Challenge.Sets.Penguins;

namespace Tembra.Games.Challenge.Game242;

/// <summary>How the penguins of one challenge move, by option, and what the host says when tapped.</summary>
public sealed record PenguinControllerManager(AnimationSet[] pgAnimator, AudioClip promptClip);

/// <summary>The boards of one challenge, and the letter on each.</summary>
public sealed record PenguinLetterManager(SceneObject[] oppLetterP, Sprite[] oppLetterSprite);

/// <summary>The penguin game in which the same penguins start afresh with new letters for every challenge.</summary>
public sealed class Game_242_2A_ChallengeController : PenguinController
{
    private const double LineUpTime = 0.2;

    public required SceneObject[] allPenguins;

    // By challenge.
    public required PenguinControllerManager[] controllerManager;
    public required PenguinLetterManager[] penguinLetterManager;

    public override PlayRules PlayRules { get; } = PenguinRules with { ChallengeEndDelay = 0.1 };

    protected override (AnimationSet[] Gaits, AudioClip Prompt) Parade =>
        (controllerManager[ChallengeId - 1].pgAnimator, controllerManager[ChallengeId - 1].promptClip);

    /// <summary>The winner waits for its run, even if nobody has stopped the race.</summary>
    public override void LastOppSequence()
    {
        IsMoving = false;
        base.LastOppSequence();
    }

    public void LastOppPenguinRunning()
    {
        IsMoving = true;
        audioManagerInstance.PlayAudioClip(VroomSound);
        lastOppPenguin.Celebrate();
    }

    public override void StartChallenge() =>
        Run(async () =>
        {
            SetVariablesBeforeAnswerCheck();
            foreach (var penguin in allPenguins)
                (penguin.LocalPosition, penguin.Scale, penguin.Opacity) = (Vector2.Zero, Vector2.One, 1);
            var letters = penguinLetterManager[ChallengeId - 1];
            foreach (var (board, letter) in letters.oppLetterP.Zip(letters.oppLetterSprite))
                board.Picture().Sprite = letter;
            await WaitForSecondAsync(LineUpTime);
            base.StartChallenge();
        });

    protected override void SkipUnanswered() => Run(() => GiveUp(GiveUpRule.SkippedUnderChallenge));
}
