using Tembra.Art.Children;
using Tembra.Games.Sets.Underwater;

namespace Tembra.Games.Challenge.Game1049;

/// <summary>
/// Once the right letter has been explained, it is rammed into the net. A wrong one wiggles, and the avatar looks up at
/// it.
/// </summary>
public sealed class Game_49_2A_ChallengeController : LetterNetController
{
    protected override bool KeepsScaleAtRam => true;

    protected override void OnWrong(Answer answer) => Animators.alphabet[answer.Index].SetTrigger("Wiggle");

    protected override void ReactToWrongAnswer()
    {
        base.ReactToWrongAnswer();
        PlayAvatarAnimation(ChildMoves.LookUp);
    }
}
