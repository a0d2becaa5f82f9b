/*
 * Keeps the state of the row: Slots knows which object is in which slot, and each OptionData knows
 * its own slot. The input class calls CheckForSlot, Vacate or MoveObjToIniPosition when an object
 * is let go, and a full row lights the button that hands it in. IsSolved then compares the row
 * with both orders; a wrong row loses its misplaced objects, a lost challenge gets its row filled,
 * and the end of a challenge clears it. Objects should leave a slot through Vacate, which keeps
 * record, slot picture and button in step.
 */
namespace Tembra.Games.Challenge.Game370;

/// <summary>
/// The child fills a row of slots in order, counting up or down, and hands it in with the green button. Lists are by
/// challenge.
/// </summary>
public sealed class Game370_ChallengeController : HandInController
{
    /// <summary>From this challenge on the row has a sixth slot.</summary>
    public const int LongerRowChallenge = 3;
    public const string Squeeze = "Squeeze";
    public const string Dust = "dust";
    private const int LastChallenge = 5;
    private const float Unlit = 0.25f;
    private const double QuickFade = 0.25;
    private const double FillingTime = 1;
    private const float HurriedSpeed = 35;
    private const float UsualSpeed = 25;

    /// <summary>Where an object waits within its holder.</summary>
    public static readonly Vector2 RestingPlace = new(0, 1);

    public required double[] wrongAnsTime;
    public required SceneObject greenButton;
    public required ParticleEmitter particleEffect;
    public required SceneObject dustParticle;
    public required Poof poof;
    public required Sprite tempSprite;
    public required TargetData[] OppWiseTargetData;
    public required oppWiseObjects[] OpportunityOptions;
    public required objIdReq[] OppWiseIDReq;
    public required OppWiseCollider[] oppCollider;
    public required RemainingTargets[] targets;
    public required AudioClip objDropSfxClip;
    public required AudioClip objPickClip;

    // How many slots hold what they need, counting up and counting down.
    private int ascendingOrderCount => Matches(Required.id);
    /// <summary>
    /// The row 4, 3, 2, 1, 0 gives 5 here and 1 for counting up, since the middle slot of five
    /// needs object 2 either way.
    /// </summary>
    private int descendingOrderCount => Matches(Required.id1);

    /// <summary>The lit button is left to press.</summary>
    protected override bool HasActivity => isGreenButtonActive && !challengeCompleted;
    protected override Action? GoOnWithoutChild => TimeOut;

    /// <summary>
    /// ChallengeId counts from one while a challenge runs, and the lists from zero.
    /// </summary>
    public TargetData Slots => OppWiseTargetData[ChallengeId - 1];
    public OptionData[] Objects => OpportunityOptions[ChallengeId - 1].OppOptions;

    /// <summary>
    /// Counts the stray object too, so a full row need not be a right one.
    /// </summary>
    public int totalObjectsPlaced => Objects.Count(item => item.isPlaced);

    /// <summary>The row is full.</summary>
    private bool maxTotalObject => totalObjectsPlaced == Slots.tagetObj.Length;
    private objIdReq Required => OppWiseIDReq[ChallengeId - 1];

    public void GetObjectInitialPosition() =>
        Array.ForEach(Objects, item => item.initialPosition = item.optionObj.Position);

    public void FadeInDashBlocks() => FadeEach(Slots.tagetObj, 1, QuickFade);

    /// <summary>Shows the slots of the challenge that is about to start.</summary>
    public void FadeInOptions()
    {
        // No 1 is taken off here: this runs while ChallengeId is still one behind, so after the
        // intro index 0 gives the first challenge's slots.
        FadeEach(OppWiseTargetData[ChallengeId].targetSprite, 1, 0.3);
        poof.PlayAt(greenButton.Position);
        greenButton.Active = true;
    }

    public void FadeInGreenButtonPartially() => Fade(greenButton, Unlit, 0.2);

    public void FadeInGreenButtonCompletely() => Fade(greenButton, 1, QuickFade);

    public Vector2 ObjPosition(SceneObject thing) => RecordOf(thing).initialPosition;

    public int GetTargetIDFromObj(SceneObject thing) => RecordOf(thing).placedAtTargetID;

    /// <summary>Lets the slot that an object holds look empty again.</summary>
    public void GetObject(SceneObject thing) => Slots.targetSprite[GetTargetIDFromObj(thing)].Enabled = true;

    /// <summary>
    /// Used while an object from outside the row is carried. PlacedObjColliderOn has to follow once
    /// it is let go.
    /// </summary>
    public void PlacedObjColliderOff() =>
        Switch(Objects.Where(item => item.isPlaced).Select(item => item.optionObj), false);

    /// <summary>
    /// Takes in all objects and not just the placed ones, so it undoes PlacedObjColliderOff even if
    /// the row has changed in between.
    /// </summary>
    public void PlacedObjColliderOn() => Switch(Objects.Select(item => item.optionObj), true);

    /// <summary>An object has been let go over a slot. Whatever was in it goes home.</summary>
    public void CheckForSlot(Game370_InteractionManager script, SceneObject slotObject)
    {
        var (slot, item) = (Slots.IndexOf(slotObject), Objects[script.sequanceId]);
        audioManagerInstance.PlayAudioClip(objDropSfxClip);
        // The old occupant has to leave before Put records the new one. If object 2 moves from
        // slot 0 to slot 3, where 4 is, then 4 flies home, slot 0 is freed, and 2 is entered in
        // slot 3.
        if (Slots.isOccupied(slot))
            SendPlacedObjectBackToInitialPosition(Objects[GetObjIDFromTarget(slotObject)], UsualSpeed);
        Vacate(item);
        Slots.Put(item, script.sequanceId, slot);
        // Comes after both calls to Vacate, as sending the occupant home turns this very picture
        // on.
        Slots.targetSprite[slot].Enabled = false;
        Seat(item.optionObj, slotObject);
        AcceptOptionInput();

        // Only X changes, so the dust stays at the height of the wagons.
        dustParticle.Position = dustParticle.Position with { X = slotObject.Position.X };
        dustParticle.Require<Animator>().SetTrigger(Dust);
        item.optionObj.Require<Animator>().SetTrigger(Squeeze);
        // Vacate may have put the button out above; a row that is full again gets it lit through
        // the prompt.
        if (maxTotalObject)
            PlayMessagePrompt();
    }

    /// <summary>Takes an object out of its slot, if it has one, which puts the button out.</summary>
    public void Vacate(OptionData item)
    {
        // An object from outside the row leaves the button as it is.
        if (!item.isPlaced)
            return;

        // Has to come before Free, as it finds the slot through the object's own record.
        GetObject(item.optionObj);
        Slots.Free(item);
        LightButton(false);
    }

    /// <summary>
    /// The shadow returns only on landing. Pass true for reopenInput when nothing else opens the
    /// input again; CheckForSlot does so itself and its occupant flies with false.
    /// </summary>
    public void MoveObjToIniPosition(Vector2 home, SceneObject thing, bool reopenInput) =>
        TransformAnimation.Fly(
            thing,
            home,
            withScaling: false,
            _ =>
            {
                Settle(thing, Vector2.One);
                thing.HomeShadow().Active = true;
                if (reopenInput)
                    AcceptOptionInput();
            }
        );

    public override void PlayMessagePrompt()
    {
        if (maxTotalObject)
            LightButton(true);
        base.PlayMessagePrompt();
    }

    public override void UpdateInteractionOptionData()
    {
        FadeObjects(_ => true, 1, QuickFade);
        // The local position brings an object back into its holder, wherever it stood before.
        foreach (var item in Objects)
            (item.optionObj.LocalPosition, item.optionObj.HomeShadow().Active) = (RestingPlace, true);
        base.UpdateInteractionOptionData();
        Slots.Clear();
    }

    protected override void OnLost(int challenge) => LightButton(false);

    protected override Task ShowAnswer()
    {
        // FillRow only starts the flights, so the wait gives them time to be seen.
        FillRow();
        return WaitForSecondAsync(FillingTime);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        LightButton(false);
        // This index is how an object's input finds its record in Objects. It has to be set before
        // the first drag.
        foreach (var (index, item) in Objects.Index())
            item.optionObj.Require<InteractionManager>().sequanceId = index;
        PlacedObjColliderOn();
        // Before LongerRowChallenge this shuts the sixth slot; from then on the list is empty and
        // the next line opens all six.
        Switch(oppCollider[challenge - 1].collider, false);
        Switch(Slots.tagetObj, true);
        // Done once, because the same wagon serves the later challenges and keeps its picture.
        if (challenge == LongerRowChallenge)
            targets[challenge - 1].remainingTargetObjects[0].Picture().Sprite = tempSprite;
    }

    /// <summary>
    /// One order has to fit the whole row. The stray object's index equals the number of slots and
    /// is in neither order, so a row that holds it is not solved.
    /// </summary>
    protected override bool IsSolved => Math.Max(ascendingOrderCount, descendingOrderCount) == Slots.tagetObj.Length;

    /// <summary>
    /// HandIn checks this flag, so the same row can't be handed in twice.
    /// </summary>
    protected override void OnAnswer(Answer answer) => isGreenButtonActive = false;

    protected override void OnCorrect(Answer answer) =>
        (particleEffect.Owner.Position, particleEffect.Owner.Active) = (greenButton.Position, true);

    protected override void OnWrong(Answer answer)
    {
        // Corrects towards the order that the child came closer to; a tie counts as counting up.
        // For 4, 3, 2, 0, 1 three slots fit counting down and one counting up, so only 0 and 1 go
        // home.
        if (ascendingOrderCount < descendingOrderCount)
            CheckForDescendingOrder();
        else
            CheckForAscendingOrder();
    }

    protected override void FadeRemainingOptions(Answer answer) => FadeWrongAnswers();

    protected override double UnsolvedTime => wrongAnsTime[ChallengeId - 1];

    protected override void OnChallengeEnding(int challenge)
    {
        particleEffect.Owner.Active = false;
        ClearRow();
    }

    private static void Switch(IEnumerable<SceneObject> things, bool isOn)
    {
        foreach (var thing in things)
            thing.Require<Collider>().Enabled = isOn;
    }

    /// <summary>
    /// Throws if the thing is not an object of the current challenge.
    /// </summary>
    private OptionData RecordOf(SceneObject thing) => Objects.First(item => item.optionObj == thing);

    private int GetObjIDFromTarget(SceneObject slot) => Slots.occupiedByObjID[Slots.IndexOf(slot)];

    /// <summary>
    /// Pairs slot i with entry i of the order and counts the equal pairs.
    /// </summary>
    private int Matches(int[] order) => Slots.occupiedByObjID.Zip(order).Count(pair => pair.First == pair.Second);

    private void CheckForAscendingOrder() => SendMisplacedHome(Required.id);

    private void CheckForDescendingOrder() => SendMisplacedHome(Required.id1);

    private void SendMisplacedHome(int[] order)
    {
        foreach (var (index, item) in Objects.Index())
            if (item.IsMisplaced(index, order))
                SendPlacedObjectBackToInitialPosition(item, HurriedSpeed);
    }

    private void SendPlacedObjectBackToInitialPosition(OptionData item, float speed)
    {
        // The slot is freed as the object leaves, not when it lands. Launch has to come before the
        // flight starts, as it sets the speed; Settle undoes it on landing.
        Vacate(item);
        Launch(item.optionObj, speed);
        MoveObjToIniPosition(item.initialPosition, item.optionObj, reopenInput: false);
    }

    /// <summary>Shows the finished row, for a challenge that is given up.</summary>
    private void FillRow()
    {
        // Empties the whole row first, so that no object of the child's is left in a slot which
        // another is about to take.
        Array.ForEach(Objects, Vacate);
        // Zip ends with the slots, which leaves out the stray object. Object i goes to slot i, so
        // the row shown counts up whichever way the child went.
        foreach (var (index, (item, slot)) in Objects.Zip(Slots.tagetObj).Index())
        {
            Slots.Put(item, index, index);
            Slots.targetSprite[index].Enabled = false;
            Launch(item.optionObj, HurriedSpeed);
            TransformAnimation.Fly(item.optionObj, slot.Position, withScaling: false, thing => Seat(thing, slot));
        }
        FadeWrongAnswers();
    }

    private void ClearRow()
    {
        LightButton(false);
        // After the last challenge the loaded train stays in view, with only the button put out.
        if (ChallengeId == LastChallenge)
            return;

        FadeObjects(_ => true, 0, FadeSpeed);
        // Moves nothing: the objects fade where they stand, while their slots look empty again for
        // the next challenge.
        Array.ForEach(Objects, Vacate);
    }

    /// <summary>
    /// The foreground layer lets a flying object pass over the rest.
    /// </summary>
    private static void Launch(SceneObject thing, float speed) =>
        (thing.Require<TransformAnimation>().speed, thing.Require<SortingGroup>().SortingLayer) = (
            speed,
            SortingLayer.Foreground
        );

    private static void Seat(SceneObject thing, SceneObject slot)
    {
        (thing.Position, thing.HomeShadow().Active) = (slot.Position, false);
        // In a slot the object takes on the slot's scale; at home it has scale one.
        Settle(thing, slot.Scale);
    }

    private static void Settle(SceneObject thing, Vector2 scale)
    {
        (thing.Scale, thing.Require<Animator>().Enabled) = (scale, true);
        (thing.Require<TransformAnimation>().speed, thing.Require<SortingGroup>().SortingLayer) = (UsualSpeed, default);
    }

    private void FadeWrongAnswers() => FadeObjects(item => !item.isObjectCorrect, 0, FadeSpeed);

    /// <summary>
    /// An object and its home shadow are faded as a pair, so no shadow is left behind alone.
    /// </summary>
    private void FadeObjects(Func<OptionData, bool> which, float alpha, double seconds) =>
        FadeEach(
            Objects.Where(which).SelectMany(item => (SceneObject[])[item.optionObj, item.optionObj.HomeShadow()]),
            alpha,
            seconds
        );

    /// <summary>
    /// Flag and look change together here. The flag decides whether a press counts.
    /// </summary>
    private void LightButton(bool isLit)
    {
        isGreenButtonActive = isLit;
        if (isLit)
            FadeInGreenButtonCompletely();
        else
            FadeInGreenButtonPartially();
    }
}
