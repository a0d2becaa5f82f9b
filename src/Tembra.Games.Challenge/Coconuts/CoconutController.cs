/*
 * Runs the rounds of an adding game in which coconuts go from a pile to two sides of a table and a
 * button hands in the result. A released coconut calls Place, which moves it or sends it back and
 * then shows or hides the button. The sides keep the count, and IsSolved compares their sum with
 * the number asked for. The lists in the table are read at ChallengeId - 1, so they need an entry
 * for each challenge.
 */
using Tembra.Games.Challenge.HandIn;

namespace Tembra.Games.Challenge.Coconuts;

/// <summary>The child takes coconuts from a pile to the two sides of a table, until together they make the number shown.</summary>
public abstract class CoconutController : HandInController
{
    private const double FadeTime = 0.5;
    private const double IntroFadeTime = 0.25;

    public required CoconutTable table;

    private SceneObject ButtonPlace => table.button.Parent!;

    /// <summary>
    /// Once both sides are full, the pile's coconut can no longer be dragged, but one in a slot is
    /// not held back by this.
    /// </summary>
    public bool HasRoom => !table.left.IsFull || !table.right.IsFull;

    protected int leftCount => table.left.Count;
    protected int rightCount => table.right.Count;
    protected override bool TimesOut => !isGreenButtonActive;
    /// <summary>
    /// Only the sum counts, not the split: for 5, both 2 + 3 and 4 + 1 are right.
    /// </summary>
    protected override bool IsSolved => leftCount + rightCount == table.maxRockCount[ChallengeId - 1];
    protected override double UnsolvedTime => table.rockWrongTime[ChallengeId - 1];
    protected override string CelebrationTrigger => "G310_TableCorrect";
    protected override IEnumerable<CarriedPiece> Pieces =>
        [table.objectToDrag, .. table.left.Slots, .. table.right.Slots];

    /// <summary>A coconut has been let go: on a side with room for it, on a side without, or off both.</summary>
    public void Place(CoconutInteraction coconut)
    {
        var (from, at) = (coconut.rockInteractionType, coconut.Owner.Position);
        // Over both areas at once, the side nearer in X wins. Over neither, MinBy yields null.
        var to = ((CoconutSide[])[table.left, table.right])
            .Where(side => coconut.IsOver(side.Area))
            .MinBy(side => Math.Abs(side.Area.Position.X - at.X));
        // Null equals null here, so the pile's coconut let go off both sides also flies home, and
        // no count changes.
        if (to == from || to is { IsFull: true })
        {
            coconut.FlyHome();
            return;
        }

        from?.Remove(coconut);
        if (to is null)
            coconut.LeaveFor(table.objectToDrag.Home);
        else
        {
            audioManagerInstance.PlayAudioClip(table.coconutDropClip);
            coconut.Rest();
            // The pile's coconut stays in view to be dragged again. One from a slot is hidden,
            // because a free slot on the other side now stands for it.
            coconut.Owner.Active = from is null;
            to.Add(at);
        }

        // Read before ShowButton changes it, so that the prompt plays when the button appears and
        // not again with each further coconut.
        var hadButton = isGreenButtonActive;
        ShowButton(leftCount + rightCount > 0);
        if (ChallengeId == 1 && isGreenButtonActive && !hadButton)
            PlayMessagePrompt();
    }

    public void JumpToButtonPrompt() => PromptFinished();

    public void FadeIntroCoconuts() => FadeEach(table.introCoconuts, 0, IntroFadeTime);

    public override void PlayMessagePrompt()
    {
        canStartWaitForAnswer = false;
        JumpToSpecificTime(isGreenButtonActive ? table.buttonPrompt[ChallengeId - 1] : Times.challangePromptTime);
    }

    protected override void OnStart()
    {
        base.OnStart();
        table.sovi.Require<Animator>().SetTrigger("G310_TableIdle");
        Rules.avatarFront!.Require<Animator>().SetTrigger("G310_TableIdle");
    }

    protected override void OnChallengeStarting(int challenge)
    {
        ClearTable();
        OppWiseNumbers(challenge);
    }

    private void OppWiseNumbers(int challenge)
    {
        table.number.Picture().Sprite = table.oppWiseNumbers[challenge - 1];
        Fade(table.number, 1, FadeTime);
        SparkleAt(table.number);
    }

    protected override void OnCorrect(Answer answer)
    {
        table.correctAnswerParticle.Play();
        ShowButton(false);
    }

    protected override void OnChallengeEnding(int challenge) => FadeTable(challenge);

    protected override void OnSkip(int challenge)
    {
        base.OnSkip(challenge);
        ShowButton(false);
        FadeTable(challenge);
    }

    protected void ClearTable()
    {
        table.left.Clear();
        table.right.Clear();
        ShowButton(false);
    }

    /// <summary>The last challenge's number stays for the ending.</summary>
    protected virtual void FadeTable(int challenge)
    {
        FadeEach(table.left.Slots.Concat(table.right.Slots).Select(slot => slot.Owner), 0, FadeTime);
        if (challenge < challengeInfoHolder.Count)
            Fade(table.number, 0, FadeTime);
    }

    private void ShowButton(bool show)
    {
        // Place calls this after each move, so the sparkle is kept for a real change.
        if (show != isGreenButtonActive)
            SparkleAt(table.button);
        ButtonPlace.Active = isGreenButtonActive = show;
    }

    private void SparkleAt(SceneObject thing)
    {
        table.particleEffect.Owner.Position = thing.Position;
        table.particleEffect.Play();
    }
}
