/*
 * Runs a game in which coconuts are dragged from a pile to two sides of a table and handed in with
 * a button once their total is right. CoconutInteraction reports where a coconut was let go, and
 * this class flies it and updates the CoconutSide concerned. The occupied slots are the only
 * record of the count. Landing from the pile and returning to it change the count on arrival,
 * while changing sides does so at once. The table's colliders close while an answer is handled and
 * open again after a mistake or with the next challenge. Challenge numbers start at 1, so list
 * lookups subtract one.
 */
using static Tembra.Games.Challenge.Sets.Coconuts.CoconutInteraction;

namespace Tembra.Games.Challenge.Sets.Coconuts;

/// <summary>
/// The child takes coconuts from a pile to the two sides of a table, until together they make the number shown.
/// </summary>
public abstract class CoconutController : HandInController
{
    private const double FadeTime = 0.5;
    private const double IntroFadeTime = 0.25;
    /// <summary>
    /// Hurry raises a coconut's speed to Hurrying for one flight and sets it to this on arrival.
    /// </summary>
    private const float Flying = 25;
    private const float Hurrying = 35;
    private const float RefusedAlpha = 0.3f;
    private const float LeavingAlpha = 0.5f;
    private const double CountingStep = 0.4;

    public required CoconutTable table;

    public int leftCount => table.leftCoconut.Count;
    public int rightCount => table.rightCoconut.Count;
    /// <summary>
    /// True while either side has a free slot, so a drop on one particular side must still check
    /// that side.
    /// </summary>
    public bool HasRoom => !table.leftCoconut.IsFull || !table.rightCoconut.IsFull;

    /// <summary>The green button's reminders never end, so the third wrong table must.</summary>
    protected override bool GivesUp => wrongAnsGivenCount == WrongAnswerLimit;

    /// <summary>A child who does nothing is not asked for ever.</summary>
    protected override bool MistakesEndChallenge => false;

    /// <summary>
    /// Compares only the total, so 3 and 4 solve a 7 just as 5 and 2 do. One coconut too many is as
    /// wrong as one too few.
    /// </summary>
    protected override bool IsSolved => leftCount + rightCount == table.maxRockCount[ChallengeId - 1];
    protected override double UnsolvedTime => table.rockWrongTime[ChallengeId - 1];
    protected override bool WaitsForButton => true;

    /// <summary>How many coconuts of the shown answer lie on the left.</summary>
    protected virtual int ShareOfLeft => table.ShareOfLeft(ChallengeId);

    private IEnumerable<SceneObject> Slots => table.leftCoconut.Slots.Concat(table.rightCoconut.Slots);

    public void LeftCoconutInteraction() => LandFromPile(RockInteractionType.Left);

    public void RightCoconutInteraction() => LandFromPile(RockInteractionType.Right);

    public void CheckLeftCoconutAvailability(CoconutInteraction coconut) =>
        ChangeSides(coconut, RockInteractionType.Left);

    public void CheckRightCoconutAvailability(CoconutInteraction coconut) =>
        ChangeSides(coconut, RockInteractionType.Right);

    /// <summary>A coconut of either side flies to the pile, and counts until it is there.</summary>
    public void MoveObjToPile(Vector2 position, CoconutInteraction coconut)
    {
        coconut.Owner.Picture().Alpha = LeavingAlpha;
        Hurry(
            coconut.Owner,
            position,
            () =>
            {
                // Freed on arrival, so the slot cannot be filled by another coconut during the
                // flight. Remove also sets the alpha back to 1, so the slot is not faint when it
                // is next used.
                Side(coconut.rockInteractionType).Remove(coconut.id);
                // An empty table leaves nothing to hand in. The next coconut to land from the pile
                // brings the button back.
                if (leftCount + rightCount == 0)
                    ShowButton(false);
            }
        );
    }

    /// <summary>A coconut that cannot land flies faintly back to the pile, and vanishes there.</summary>
    public override void MoveObjToAPosition(Vector2 pos, SceneObject objToMove, bool setOppVariable)
    {
        // There is a single coconut to hand out, so the pile must not be pressed while that one is
        // still flying back. The callback switches the collider on again.
        table.pile.Require<Collider>().Enabled = false;
        // The coconut stays this faint until CoconutInteraction.Take tints it back to 1.
        TintLoad(RefusedAlpha);
        objToMove
            .Require<TransformAnimation>()
            .MoveTo(
                pos,
                _ =>
                {
                    table.objectToDrag.Active = false;
                    ArriveHome(objToMove, reopenInput: true);
                    table.pile.Require<Collider>().Enabled = true;
                }
            );
    }

    public void TintLoad(float alpha) => table.objectToDrag.Picture().Alpha = table.loadGlow.Alpha = alpha;

    /// <summary>Ends a reminder of the green button.</summary>
    public void FadeIntroCoconuts() => FadeEach(table.introCoconuts, 0, IntroFadeTime);

    protected override void OnFeedbackOver(int challenge) => table.correctAnswerParticle.Stop();

    protected override void OnMistakeExplained(int challenge) => OpenTable(true);

    protected override void OnStart()
    {
        base.OnStart();
        table.sovi.Require<Animator>().SetTrigger("G310_TableIdle");
        table.avatarFront.Require<Animator>().SetTrigger("G310_TableIdle");
        Rules.avatarSide!.Require<Animator>().SetTrigger("G310_TableIdle");
    }

    protected override void OnChallengeStarting(int challenge)
    {
        // Coconuts left from the last challenge would count towards the new number.
        ClearTable();
        OppWiseNumbers(challenge);
        SparkleAt(table.number);
        OpenTable(true);
    }

    /// <summary>
    /// Nothing can be moved from here on, so the count stays as handed in. OnMistakeExplained or
    /// the next challenge opens the table again.
    /// </summary>
    protected override void OnAnswer(Answer answer) => OpenTable(false);

    protected override void ScoreCorrectTap(Answer answer)
    {
        // Plays until OnFeedbackOver stops it.
        table.correctAnswerParticle.Play();
        ShowButton(false);
        PlayCorrectSound(answer);
        RecordAnswer(answer);
        CountCorrectAnswer(answer);
        table.avatarFront.Require<Animator>().SetTrigger("G310_TableCorrect");
    }

    protected override void OnLost(int challenge)
    {
        ClearTable();
        OpenTable(false);
    }

    /// <summary>Any split is right, so this shows one of them.</summary>
    protected override async Task ShowAnswer()
    {
        // Needs cleared sides, since Add fails when no slot is free. For 7 in challenge 2 the left
        // share is 7 / 2 + 1 = 4, so passes 0 to 3 fill the left and 4 to 6 the right.
        var (whole, onLeft) = (table.maxRockCount[ChallengeId - 1], ShareOfLeft);
        for (var placed = 0; placed < whole; placed++)
        {
            Side(placed < onLeft ? RockInteractionType.Left : RockInteractionType.Right).Add();
            audioManagerInstance.PlayAudioClip(table.coconutDropClip);
            await WaitForSecondAsync(CountingStep);
        }
    }

    /// <summary>
    /// Takes in the hidden slots too, which does no harm to the next challenge: ClearTable sets
    /// each slot's alpha back to 1, and OppWiseNumbers fades the number in.
    /// </summary>
    protected override void OnQuestionClearing(int challenge) => FadeEach(Slots.Append(table.number), 0, FadeTime);

    protected void ClearTable()
    {
        table.leftCoconut.Clear();
        table.rightCoconut.Clear();
        ShowButton(false);
    }

    private CoconutSide Side(RockInteractionType side) =>
        side == RockInteractionType.Left ? table.leftCoconut : table.rightCoconut;

    /// <summary>The carried coconut flies to the middle of a side, and only there takes a slot.</summary>
    private void LandFromPile(RockInteractionType side)
    {
        var coconut = table.objectToDrag;
        // The pile can be dragged while the other side has room, so this side may be full.
        if (Side(side).IsFull)
        {
            SendHome(coconut, reopenInput: true);
            return;
        }
        coconut
            .Require<TransformAnimation>()
            .MoveTo(
                table.leftAndRightCoconut[(int)side].Position,
                _ =>
                {
                    audioManagerInstance.PlayAudioClip(table.coconutDropClip);
                    coconut.Active = false;
                    // Takes the first free slot of the side, wherever over the basket the coconut
                    // was dropped.
                    Side(side).Add();
                    ArriveHome(coconut, reopenInput: true);
                    // Past this point the table was empty before, so the prompt of the first
                    // challenge comes with the first coconut and again if the child empties the
                    // table and starts over.
                    if (isGreenButtonActive)
                        return;
                    ShowButton(true);
                    if (ChallengeId == 1)
                        PlayMessagePrompt();
                }
            );
    }

    private void ChangeSides(CoconutInteraction coconut, RockInteractionType to)
    {
        // Dropped on its own side or on a full one, the coconut keeps its slot and flies back to
        // it.
        if (coconut.rockInteractionType == to || Side(to).IsFull)
        {
            MoveObjectToLeftPosition(effectManagerInstance.initialObjPos, coconut.Owner);
            return;
        }
        audioManagerInstance.PlayAudioClip(table.coconutDropClip);
        // The object itself does not change sides: a slot appears over there and this one is
        // hidden. From 3 and 2 the sides go to 4 and 2, then to 3 and 3 less the one that left, so
        // the total afterwards is what it was and the button can stay.
        Side(to).Add();
        Side(coconut.rockInteractionType).Remove(coconut.id);
        ArriveHome(coconut.Owner, reopenInput: true);
    }

    /// <summary>Sends a coconut back to the slot that it has left.</summary>
    private void MoveObjectToLeftPosition(Vector2 position, SceneObject objToMove) => Hurry(objToMove, position);

    private void Hurry(SceneObject coconut, Vector2 to, Action? arrived = null)
    {
        var flight = coconut.Require<TransformAnimation>();
        flight.speed = Hurrying;
        flight.MoveTo(
            to,
            _ =>
            {
                flight.speed = Flying;
                ArriveHome(coconut, reopenInput: true);
                // Comes last because the action may hide the very coconut that has just been
                // brought home, as MoveObjToPile does.
                arrived?.Invoke();
            }
        );
    }

    private void OppWiseNumbers(int challenge)
    {
        table.number.Picture().Sprite = table.oppWiseNumbers[challenge - 1];
        Fade(table.number, 1, FadeTime);
    }

    private void OpenTable(bool isOpen)
    {
        // Includes slots that are still hidden, so one that is filled later already has the right
        // state. The button is not among them and depends on ShowButton alone.
        foreach (var thing in Slots.Append(table.pile).Append(table.objectToDrag))
            thing.Require<Collider>().Enabled = isOpen;
    }

    /// <summary>It is the button's place that is hidden, since every challenge starts by showing its options.</summary>
    private void ShowButton(bool show)
    {
        // Must be compared before the flag is overwritten below. Hiding a button that is already
        // hidden, as ClearTable often does, then makes no sparkle.
        if (show != isGreenButtonActive)
            SparkleAt(table.button);
        table.button.Parent!.Active = isGreenButtonActive = show;
    }

    private void SparkleAt(SceneObject thing) => table.particleEffect.PlayAt(thing.Position);
}
