using Tembra.Games.Sets.Underwater;

namespace Tembra.Games.Challenge.Game636;

/// <summary>The puffer fish and its gag.</summary>
public sealed class Game_636_PufferFishItems
{
    public required Animator pufferFish;
    public required SceneObject pufferFishBubbles;
    public required AudioClip bubble;

    public bool CanInteract { get; private set; }

    public void SetInteractionVariable() => CanInteract = true;

    public void ResetInteractionVariable() => CanInteract = false;
}

/// <summary>
/// A right letter sets off for the net at once, and is heard only when the machine rams it. A wrong one wiggles.
/// </summary>
public sealed class Override_Game_636_ChallengeController : LetterNetController
{
    public required Game_636_PufferFishItems pufferFishItems;

    protected override bool KeepsScaleAtRam => true;

    protected override void OnCorrect(Answer answer) => CatchLetter();

    protected override void PlayCorrectSound(Answer answer) { }

    protected override void OnWrong(Answer answer) => Animators.alphabet[answer.Index].SetTrigger("Wiggle");

    protected override void ReactToWrongAnswer()
    {
        base.ReactToWrongAnswer();
        PlayAvatarAnimation("LookUp");
    }
}
