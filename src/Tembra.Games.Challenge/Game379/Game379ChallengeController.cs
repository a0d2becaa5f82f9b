/*
 * The child's answer is kept as one flag per slot in isRightObjectOccupied, and a round is solved
 * when the taken slots plus the fixed ten equal maxRockCount. A coconut from the pile flies to the
 * table and takes the first free slot; one dragged off the table flies to the pile and frees its
 * slot. The first coconut brings up the hand-in button and the removal of the last one hides it.
 * UpdateInteractionOptionData must have sized the flags before any coconut lands. Colliders go off
 * when an answer is given and on again after a mistake or at the next challenge.
 */
namespace Tembra.Games.Challenge.Game379;

/// <summary>
/// Ten coconuts lie on the left of a table, and the child adds some on the right to make a number. Lists are by
/// challenge.
/// </summary>
public sealed class Game379ChallengeController : HandInController
{
    public const int leftCount = 10;
    private const int LastChallenge = 5;
    private const double FadeTime = 0.5;
    private const float Returning = 0.3f;
    private const float Leaving = 0.5f;
    private const float UsualSpeed = 25;
    private const float HurriedSpeed = 35;

    public required Sprite[] oppWiseNumbers;

    /// <summary>The button's two looks: up, and pressed.</summary>
    public required Sprite[] greenButton;

    /// <summary>The coconut that comes from the pile.</summary>
    public required SceneObject objectToDrag;

    /// <summary>It comes and goes with its parent.</summary>
    public required SceneObject button;
    public required Poof particleEffect;
    public required SceneObject pile;
    public required SceneObject number;
    public required SceneObject avatarFront;
    public required SceneObject sovi;
    public required SceneObject correctAnswerParticle;

    /// <summary>Where coconuts are dropped.</summary>
    public required SceneObject leftAndRightCoconut;
    public required AudioClip coconutPickClip;
    public required AudioClip coconutDropClip;
    public required AudioClip numberPop;
    public required SceneObject[] rightCoconut;
    public required int[] maxRockCount;
    public required double[] rockWrongTime;

    /// <summary>
    /// Runs parallel to rightCoconut, and a coconut's id is its index here. It is empty until
    /// UpdateInteractionOptionData runs, so rightCount is 0 before that.
    /// </summary>
    private bool[] isRightObjectOccupied = [];

    /// <summary>
    /// Counts flags, not visible coconuts. FillTray changes only what is seen, so this number stays
    /// what the child made it.
    /// </summary>
    public int rightCount => isRightObjectOccupied.Count(isTaken => isTaken);
    public bool HasRoom => rightCount < rightCoconut.Length;

    public override PlayRules PlayRules { get; } = HandInRules with { TimesOut = false };

    /// <summary>The child's coconuts in order, whichever slots they lie in.</summary>
    public SceneObject OnTray(int index) =>
        rightCoconut.Where((_, slot) => isRightObjectOccupied[slot]).ElementAt(index);

    /// <summary>A round that is given up ends with as many coconuts as were asked for.</summary>
    public void FillTray()
    {
        // Shows the lowest slots whatever the child had filled. For 13 the limit is 3, so slots 0
        // to 2 are shown and the rest hidden.
        foreach (var (slot, coconut) in rightCoconut.Index())
            (coconut.Active, coconut.Picture().Alpha) = (slot < maxRockCount[ChallengeId - 1] - leftCount, 1);
    }

    /// <summary>
    /// The loose coconut has been let go over the table. It flies there, and then fills the first free slot.
    /// </summary>
    public void RightCoconutInteraction() =>
        TransformAnimation.Fly(
            objectToDrag,
            leftAndRightCoconut.Position,
            withScaling: false,
            _ =>
            {
                audioManagerInstance.PlayAudioClip(coconutDropClip);
                // With slots 0 and 2 taken this gives 1. A full tray would give -1 and fail on the
                // next line; the pile's HasRoom check before a drag prevents that.
                var slot = Array.IndexOf(isRightObjectOccupied, false);
                rightCoconut[slot].Active = isRightObjectOccupied[slot] = true;
                StowLooseCoconut();
                AcceptOptionInput();
                // Only the step from none to one brings up the button; from the second coconut on
                // it is already there.
                if (rightCount > 1)
                    return;

                ShowButton(true);
                if (ChallengeId == 1)
                    PlayMessagePrompt();
            }
        );

    /// <summary>A coconut of the right half has been let go over the table, and goes back to its slot.</summary>
    public void CheckRightCoconutAvailability(SceneObject optionObj) =>
        MoveObjectToLeftPosition(effectManagerInstance.initialObjPos, optionObj);

    /// <summary>
    /// The slot's own coconut makes the flight, half faded. Its slot stays taken until it lands, so
    /// rightCount and HasRoom still include it on the way.
    /// </summary>
    public void MoveRightObjToPile(Vector2 to, SceneObject objToMove)
    {
        objToMove.Picture().Alpha = Leaving;
        Hurry(
            objToMove,
            to,
            () =>
            {
                objToMove.Active = isRightObjectOccupied[objToMove.Require<Game379InteractionManager>().id] = false;
                objToMove.Picture().Alpha = 1;
                // With nothing on the right there is nothing to hand in, so the button goes until
                // another coconut lands.
                if (rightCount == 0)
                    ShowButton(false);
            }
        );
    }

    /// <summary>
    /// Ends every trip of the loose coconut: landed in a slot, sent home or put back. The opacity
    /// is reset because MoveObjToAPosition lowers it to 0.3.
    /// </summary>
    public void StowLooseCoconut()
    {
        effectManagerInstance.PutDown(objectToDrag);
        (objectToDrag.Active, objectToDrag.Opacity) = (false, 1);
    }

    public override void MoveObjToAPosition(Vector2 pos, SceneObject objToMove, bool setOppVariable)
    {
        objToMove.Opacity = Returning;
        base.MoveObjToAPosition(pos, objToMove, setOppVariable);
    }

    /// <summary>
    /// The new array frees all slots at once. The number's alpha is restored here because
    /// ClearTable fades it to zero.
    /// </summary>
    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        (isRightObjectOccupied, isGreenButtonActive) = (new bool[rightCoconut.Length], false);
        number.Picture().Alpha = button.Picture().Alpha = 1;
    }

    protected override void OnFeedbackOver(int challenge)
    {
        correctAnswerParticle.Active = false;
        ClearTable();
    }

    /// <summary>
    /// OnAnswer switched the colliders off, so the child could not correct the tray without this.
    /// </summary>
    protected override void OnMistakeExplained(int challenge) => SwitchCoconuts(true);

    protected override void OnStart()
    {
        base.OnStart();
        Array.ForEach(
            [sovi, avatarFront, Rules.avatarSide!],
            figure => figure.Require<Animator>().SetTrigger("G310_TableIdle")
        );
    }

    protected override void OnChallengeStarting(int challenge)
    {
        // The scene already places the first number, so only later challenges swap the sprite and
        // pop it in.
        if (challenge > 1)
            OppWiseNumbers(challenge);
        // Hides last round's coconuts and undoes the fade of ClearTable, so that a slot is fully
        // visible when it is next filled.
        foreach (var coconut in rightCoconut)
            (coconut.Active, coconut.Picture().Alpha) = (false, 1);
        SwitchCoconuts(true);
    }

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        StowLooseCoconut();
        AcceptOptionInput();
    }

    /// <summary>
    /// The wanted numbers are totals, not the child's share: 13 is met by the ten on the left and
    /// three taken slots.
    /// </summary>
    protected override bool IsSolved => leftCount + rightCount == maxRockCount[ChallengeId - 1];

    protected override void OnAnswer(Answer answer) => SwitchCoconuts(false);

    /// <summary>
    /// Does not call the base method, so the sound, the record and the count of right answers are
    /// all seen to here.
    /// </summary>
    protected override void ScoreCorrectTap(Answer answer)
    {
        (correctAnswerParticle.Position, correctAnswerParticle.Active) = (number.Position, true);
        ShowButton(false);
        PlayCorrectSound(answer);
        RecordAnswer(answer);
        CountCorrectAnswer(answer);
        avatarFront.Require<Animator>().SetTrigger("G310_TableCorrect");
    }

    protected override double UnsolvedTime => rockWrongTime[ChallengeId - 1];

    protected override void OnLost(int challenge)
    {
        // ShowButton plays a puff even when hiding, so it is called only if the button is up.
        if (isGreenButtonActive)
            ShowButton(false);
    }

    protected override void OnChallengeEnding(int challenge) => SwitchCoconuts(false);

    private void OppWiseNumbers(int challenge)
    {
        number.Picture().Sprite = oppWiseNumbers[challenge - 1];
        Fade(number, 1, FadeTime);
        particleEffect.PlayAt(number.Position);
        audioManagerInstance.PlayAudioClip(numberPop);
    }

    private void MoveObjectToLeftPosition(Vector2 to, SceneObject objToMove) => Hurry(objToMove, to);

    /// <summary>
    /// Speeds up one flight. On landing the coconut is put down and input reopened before the
    /// arrived action runs; a return to the slot passes no action.
    /// </summary>
    private void Hurry(SceneObject coconut, Vector2 to, Action? arrived = null)
    {
        var flight = coconut.Require<TransformAnimation>();
        flight.speed = HurriedSpeed;
        flight.MoveTo(
            to,
            _ =>
            {
                // The animation belongs to the coconut and keeps its speed, so the usual one must
                // be restored for later flights.
                flight.speed = UsualSpeed;
                effectManagerInstance.PutDown(coconut);
                AcceptOptionInput();
                arrived?.Invoke();
            }
        );
    }

    /// <summary>A press that hides the button never lets it up again.</summary>
    private void ShowButton(bool isShown)
    {
        button.Picture().Sprite = greenButton[0];
        // The parent controls what is seen, while the flag is what the button's script checks
        // before it takes a tap. Both must change together.
        button.Parent!.Active = isGreenButtonActive = isShown;
        particleEffect.PlayAt(button.Position);
    }

    /// <summary>The last challenge's coconuts stay for the ending, but take no touch.</summary>
    public void ClearTable()
    {
        if (ChallengeId == LastChallenge)
            SwitchCoconuts(false);
        else
            FadeEach([.. rightCoconut, number], 0, FadeTime);
    }

    /// <summary>
    /// Covers the slots, the pile and the loose coconut, but not the button, which has its own
    /// flag.
    /// </summary>
    private void SwitchCoconuts(bool isOn) =>
        Array.ForEach([.. rightCoconut, pile, objectToDrag], thing => thing.Require<Collider>().Enabled = isOn);
}
