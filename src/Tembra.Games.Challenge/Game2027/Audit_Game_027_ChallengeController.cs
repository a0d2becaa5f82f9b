using Tembra.Games.Sets.Underwater;

namespace Tembra.Games.Challenge.Game2027;

/// <summary>
/// A right tap only raises the net: the timeline takes the letter to the machine, and from there into the net.
/// </summary>
public sealed class Audit_Game_027_ChallengeController : LetterNetController
{
    public required Animator jellyFish;

    public Audit_Game_027_ChallengeController() =>
        (rammedLetterInitialScale, scaleAfterRamm) = (Vector2.One, new Vector2(0.35f));

    // Either would bring back the letter that has gone into the net.
    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            RefreshesOptionsAfterCorrect = false,
            RefreshesOptionsAtEnd = false,
        };

    /// <summary>More of the sea bed bubbles as the game goes on.</summary>
    public override void ActivateBubbles()
    {
        int count = ChallengeId switch
        {
            1 or 2 => 2,
            >= 3 and <= 9 => 3,
            10 => 4,
            _ => 0,
        };
        foreach (var bubble in net.bubbles.Take(count))
            bubble.Active = true;
    }

    public void RamLetter() => AvatarMachineRamm();

    public void MoveLetterAndFish() => jellyFish.SetTrigger("OctoIdle");

    public void MakeJellyFishStill() => jellyFish.SetTrigger("JfIdle");

    protected override void OnQuestionAsked(int challenge) => ActivateLetterWiggle();

    protected override void OnCorrect(Answer answer)
    {
        DeactivateLetterWiggle();
        MakeJellyFishStill();
        net.bubbles[ChallengeId - 1].Active = true;
        net.rammedLetter.Picture().Sprite = answer.Object.Picture().Sprite;
        net.drPlimo.SetTrigger("NetUp");
    }
}
