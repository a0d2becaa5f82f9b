/*
 * Lets the child lay objects on slots freely and judges the row when the green button is tapped.
 * The interaction manager passes a release to CheckForSlot or TakeOffSlots, which keep the Slots
 * record and the button in step: it lights up when as many objects lie on slots as are required. A
 * wrong row sends the misplaced objects home and keeps the others; a lost challenge flies the
 * right ones in. GetObjectInitialPosition has to run before a flight home, and
 * UpdateInteractionOptionData before a drop, as it numbers the objects.
 */
using static Tembra.Games.Mechanics.TargetData;

namespace Tembra.Games.Challenge.Game336;

/// <summary>
/// The child fills a row of slots, and the green button judges them all at once. Misplaced objects go back.
/// </summary>
public sealed class Game_336_ChallengeManager : HandInController
{
    /// <summary>An object's home, under its parent.</summary>
    public static readonly Vector2 Home = new(0, 1);

    /// <summary>Units between two objects of which one lies on the other.</summary>
    private const float OnTop = 0.5f;

    /// <summary>
    /// An opacity, for the button while it can't be tapped.
    /// </summary>
    private const float Waiting = 0.25f;
    private const double QuickFade = 0.25;
    private const double QuickerFade = 0.2;
    private const float Flying = 25;
    private const float Hurrying = 35;

    // By challenge.
    public required double[] wrongAnsTime;
    public required TargetData[] OppWiseTargetData;
    public required oppWiseObjects[] OpportunityOptions;
    public required objIdReq[] OppWiseIDReq;
    public required RemainingTargets[] targets;

    public required SceneObject greenButton;
    public required ParticleEmitter particleEffect;
    public required Poof dustParticle;
    public required AudioClip objDropSfxClip;
    public required AudioClip objPickClip;

    public override PlayRules PlayRules { get; } = HandInRules with { ThirdWrongAnswer = null };

    public int totalObjectsPlaced => Objects.Count(thing => thing.isPlaced);
    /// <summary>
    /// ChallengeId counts from 1, the arrays from 0.
    /// </summary>
    public TargetData Slots => OppWiseTargetData[ChallengeId - 1];

    protected override bool IsSolved => Slots.Hold(Required);
    protected override double UnsolvedTime => wrongAnsTime[ChallengeId - 1];
    protected override bool WaitsForButton => true;

    private OptionData[] Objects => OpportunityOptions[ChallengeId - 1].OppOptions;
    private int[] Required => OppWiseIDReq[ChallengeId - 1].id;
    private SceneObject[] RestOfRow => targets[ChallengeId - 1].remainingTargetObjects;
    /// <summary>
    /// Counts the objects on slots, right or wrong, so a full row says nothing about its order.
    /// </summary>
    private bool maxTotalObject => totalObjectsPlaced == Required.Length;

    public void GetObjectInitialPosition() =>
        Array.ForEach(Objects, thing => thing.initialPosition = thing.optionObj.Position);

    public void FadeInDashBlocks() => FadeEach(Slots.tagetObj, 1, QuickFade);

    public bool IsPlaced(SceneObject thing) => DataOf(thing).isPlaced;

    /// <summary>While an object is brought from its home, those on the slots are out of its way.</summary>
    public void PlacedObjColliderOff() => SetColliders(Objects.Where(thing => thing.isPlaced), false);

    public void PlacedObjColliderOn() => SetColliders(Objects, true);

    /// <summary>
    /// An object has been let go over something. If that is another slot it lands there, and the occupant goes home.
    /// </summary>
    public void CheckForSlot(Game_336_InteractionManager option, SceneObject collidingObj)
    {
        var (thing, slot) = (Objects[option.sequanceId], Slots.IndexOf(collidingObj));
        // What is laid down beside the others has only touched them.
        if (slot == None && Vector2.Distance(thing.optionObj.Position, collidingObj.Position) > OnTop)
        {
            // Released away from a slot and more than 0.5 from the object it touched, this counts
            // as a drop over nothing.
            TakeOffSlots(thing.optionObj);
            return;
        }
        if (slot == None || slot == thing.placedAtTargetID)
        {
            // Close on top of another object, or back on its own slot: the slot record stays as it
            // was.
            SendHome(thing.optionObj, reopenInput: true);
            return;
        }

        audioManagerInstance.PlayAudioClip(objDropSfxClip);
        if (Slots.isOccupied(slot))
        {
            var occupant = Objects[Slots.occupiedByObjID[slot]];
            Slots.Free(occupant);
            MoveObjToIniPosition(occupant);
        }
        // Leaves the slot it came from before taking the new one, or it would be recorded on both.
        // The occupant was freed first because a slot records one object.
        Slots.Free(thing);
        Slots.Put(thing, option.sequanceId, slot);
        // Comes after Put, because ArriveHome looks up IsPlaced to decide on the shadow.
        ArriveHome(thing.optionObj, reopenInput: true);
        Seat(thing.optionObj, collidingObj);
        dustParticle.PlayAt(dustParticle.Position with { X = collidingObj.Position.X });
        thing.optionObj.Require<Animator>().SetTrigger("Squeeze");

        // Swapping an object from its home for an occupant keeps the count full, so a lit button
        // stays lit and the prompt isn't repeated. Moving one from its slot onto an occupied one
        // lowers the count and dims the button.
        if (!maxTotalObject)
            FadeInGreenButtonPartially();
        else if (!isGreenButtonActive)
        {
            FadeInGreenButtonCompletely();
            PlayMessagePrompt();
        }
    }

    /// <summary>An object has been let go over nothing. Its slot is free once it is home.</summary>
    public void TakeOffSlots(SceneObject draggedObject)
    {
        var thing = DataOf(draggedObject);
        MoveObjToIniPosition(
            thing,
            () =>
            {
                AcceptOptionInput();
                // Looked up before Free, so that the button dims only when a slot is being
                // emptied; an object that came from its home leaves it as it was.
                if (thing.isPlaced)
                    FadeInGreenButtonPartially();
                Slots.Free(thing);
            }
        );
    }

    public override void UpdateInteractionOptionData()
    {
        foreach (var (index, thing) in Objects.Index())
        {
            thing.optionObj.LocalPosition = Home;
            // This index is the object's id in occupiedByObjID and in OppWiseIDReq.
            thing.optionObj.Require<InteractionManager>().sequanceId = index;
        }
        FadeObjects(Objects, 1, QuickFade);
        FadeEach(RestOfRow, 1, QuickerFade);
        base.UpdateInteractionOptionData();
    }

    protected override void OnChallengeStarting(int challenge) => FadeInGreenButtonPartially();

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        base.ArriveHome(option, reopenInput);
        option.HomeShadow().Active = !IsPlaced(option);
    }

    /// <summary>
    /// Closes the button as soon as a row is handed in, so a second tap can't hand it in again.
    /// </summary>
    protected override void OnAnswer(Answer answer) => isGreenButtonActive = false;

    protected override void OnCorrect(Answer answer) => particleEffect.Play();

    protected override void OnWrong(Answer answer)
    {
        FadeInGreenButtonPartially();
        // Compares slot by slot: with 2 and 0 required and 2 and 3 laid, object 2 stays and object
        // 3 goes home.
        for (var slot = 0; slot < Required.Length; slot++)
            if (Slots.isOccupied(slot) && Slots.occupiedByObjID[slot] != Required[slot])
                SendPlacedObjectBackToInitialPosition(Objects[Slots.occupiedByObjID[slot]]);
    }

    protected override void FadeRemainingOptions(Answer answer) => FadeWrongAnswers(FadeSpeed);

    protected override void OnQuestionClearing(int challenge) => FadeRow();

    protected override void OnChallengeEnding(int challenge)
    {
        if (challenge > 1)
            FadeEach(Slots.tagetObj, 0, QuickFade);
        particleEffect.Stop();
        FadeInGreenButtonPartially();
    }

    protected override void OnLost(int challenge)
    {
        FadeInGreenButtonPartially();
        FadeWrongAnswers(QuickFade);
        // Slots and ids pair up by position, so the object required first flies to the first slot.
        foreach (var (slot, id) in Slots.tagetObj.Zip(Required))
            Hurry(Objects[id].optionObj).MoveTo(slot.Position, thing => Seat(thing, slot));
    }

    private static void SetColliders(IEnumerable<OptionData> things, bool areOn)
    {
        foreach (var thing in things)
            thing.optionObj.Require<Collider>().Enabled = areOn;
    }

    /// <summary>
    /// Throws for an object outside the current challenge's options, such as the button.
    /// </summary>
    private OptionData DataOf(SceneObject thing) => Objects.First(entry => entry.optionObj == thing);

    private void Seat(SceneObject thing, SceneObject slot)
    {
        effectManagerInstance.ResetLayerOfOption(thing);
        (thing.Position, thing.Scale, thing.HomeShadow().Active) = (slot.Position, slot.Scale, false);
    }

    private TransformAnimation Hurry(SceneObject thing)
    {
        effectManagerInstance.SetLayerOfOption(thing);
        var flight = thing.Require<TransformAnimation>();
        flight.speed = Hurrying;
        return flight;
    }

    private void MoveObjToIniPosition(OptionData thing, Action? arrived = null) =>
        TransformAnimation.Fly(
            thing.optionObj,
            thing.initialPosition,
            withScaling: false,
            back =>
            {
                effectManagerInstance.ResetLayerOfOption(back);
                (back.Scale, back.HomeShadow().Active, back.Require<Animator>().Enabled) = (Vector2.One, true, true);
                // The callback runs last, when the object has its size, shadow and animator back.
                arrived?.Invoke();
            }
        );

    private void SendPlacedObjectBackToInitialPosition(OptionData thing)
    {
        var flight = Hurry(thing.optionObj);
        // Frees the slot before the flight, whereas TakeOffSlots waits until the object has
        // arrived.
        Slots.Free(thing);
        // Back to the ordinary speed, or the next flight home would still run at 35.
        MoveObjToIniPosition(thing, () => flight.speed = Flying);
    }

    private void FadeWrongAnswers(double seconds) =>
        FadeObjects(Objects.Where(thing => !thing.isObjectCorrect), 0, seconds);

    private void FadeRow()
    {
        FadeObjects(Objects, 0, FadeSpeed);
        FadeEach(RestOfRow, 0);
    }

    private void FadeObjects(IEnumerable<OptionData> things, float alpha, double seconds)
    {
        // The shadow is faded along with its object, as a thing of its own.
        foreach (var thing in things)
            FadeEach([thing.optionObj, thing.optionObj.HomeShadow()], alpha, seconds);
    }

    private void FadeInGreenButtonPartially()
    {
        // The flag is what stops taps, through IsTappable; the fade only shows it.
        isGreenButtonActive = false;
        Fade(greenButton, Waiting, QuickerFade);
    }

    private void FadeInGreenButtonCompletely()
    {
        isGreenButtonActive = true;
        Fade(greenButton, 1, QuickFade);
    }
}
