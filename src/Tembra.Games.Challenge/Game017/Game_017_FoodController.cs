/*
 * Foods wait in a queue, and a timer puts them on the moving belt one by one;
 * Game_017TranslateObject carries them along and queues them again past the end. SubmitAnswer
 * stops the belt and switches the colliders off, then sends a treat straight to its feedback and a
 * healthy food first to the tray. The belt starts again when the feedback is over, unless the tray
 * is full, which leads to the ending. There is one set of flight fields, so only one food may fly
 * at a time, and the halted belt and disabled colliders see to that.
 */
namespace Tembra.Games.Challenge.Game017;

/// <summary>Runs the food belt, takes the taps on it, and flies each healthy food to its place on the tray.</summary>
public sealed class Game_017_FoodController : Component
{
    public const double EndGameTime = 120.38;

    private const int Question = 1;
    private const float Spacing = 6;
    private const float Overrun = 3;
    private const double PlacingPeriod = 2;
    private const double FadeTime = 0.5;
    private const float Dimmed = 0.5f;
    private const double FlightDelay = 0.5;
    private const double FlightTime = 2;
    private const float FlightRate = 3;
    private const float Spin = -2700;
    private const float NearSlot = 0.1f;
    private const float OnSlot = 1e-5f;
    private const double EndDelay = 1;

    /// <summary>In the order of their answer numbers: each food's name, and its tray slot if it is healthy.</summary>
    public static readonly (string Name, int? Slot)[] Menu =
    [
        ("Salad", 3),
        ("Doughnuts", null),
        ("Apple", 2),
        ("IceCream", null),
        ("FrenchFries", null),
        ("Water", 1),
        ("Chicken", 0),
        ("Banana", 4),
    ];

    /// <summary>The foods that have not been served.</summary>
    public required List<SceneObject> foodItems;
    public required SceneObject[] myFoodObjects;
    public required SceneObject[] trayPositions;
    public required double endAnimTime;
    public required SceneObject conveyotStart;
    public required SceneObject conveyorEnd;
    public required AudioSource optionsSounds;
    public required AudioClip correctAudio;
    public required AudioClip inCorrectAudio;
    public required AudioClip transitAudio;

    public bool conveyorBeltON;

    /// <summary>Answers are taken.</summary>
    public bool QuestionFinished;
    /// <summary>
    /// Counts a healthy food when it is tapped, not when it lands, so the tray already counts as
    /// full during the last flight.
    /// </summary>
    public int challengeCmplted;

    private readonly Queue<SceneObject> waiting = [];

    /// <summary>The food that was put on the belt last.</summary>
    private SceneObject? lastOnBelt;

    // The flight to the tray.
    private bool moveFoodItem;
    private SceneObject selectedFoodItem = null!;
    private SceneObject targetPosition = null!;
    private double startTime;
    private float journeyLength;

    public bool IsTrayFull => challengeCmplted == trayPositions.Length;

    /// <summary>
    /// These are looked up on this component's own object, so they must all be attached to it.
    /// </summary>
    private Game_017GameController gameController => Owner.Require<Game_017GameController>();
    private Game_17ChallengeController challengeController => Owner.Require<Game_17ChallengeController>();
    private TimeLineManager timeLineControllerInstance => Owner.Require<TimeLineManager>();

    public void SpawnObject()
    {
        // The first food is measured against itself and so moves back by one spacing, from -10 to
        // -16 if the view reaches less than 16 to the side. With no foods this is null, but then
        // the queue is empty too and populateObject returns before reading it.
        lastOnBelt = foodItems.FirstOrDefault();
        Every(PlacingPeriod, populateObject, firstAfter: 0);
    }

    public void AddObjectQueue(SceneObject obj) => waiting.Enqueue(obj);

    public void StartConveyor()
    {
        RunBelt(true);
        EnableCillider();
    }

    public void StopConveyor() => RunBelt(false);

    public void SubmitAnswer(SceneObject foodItem)
    {
        // StartConveyor switches the colliders on during the intro, so a tap can arrive before
        // answers are taken.
        if (!QuestionFinished)
            return;
        timeLineControllerInstance.Pause();
        StopConveyor();
        DisableCollider();
        int number = Array.FindIndex(Menu, food => food.Name == foodItem.Name);
        var (rider, slot) = (foodItem.Require<Game_017TranslateObject>(), Menu[number].Slot);
        if (slot is null)
            challengeController.CheckAnswer_OptionSelection(rider.myChallengeId, false);
        else
        {
            // Taken off the list before the fade below, so that the served food stays bright while
            // the others dim.
            foodItems.Remove(foodItem);
            rider.imDone = foodItem.Part(OptionPart.Mark).Active = true;
            challengeCmplted++;
            StartRoutine(() => MoveFoodItemToTray(foodItem, trayPositions[slot.Value]));
        }
        FoodItemFade();
        // Only a healthy food has been marked as done above, so the mark doubles as the result for
        // the score, the sound and the record.
        gameController.updatePercentage(rider.imDone);
        optionsSounds.PlayOneShot(rider.imDone ? correctAudio : inCorrectAudio);
        challengeController.QuestionAnswerResult(
            Question,
            rider.imDone ? ChallengeRecorder.Right : ChallengeRecorder.Wrong,
            $"{number}"
        );
    }

    public void AfterWrongAnswer()
    {
        StartConveyor();
        FoodAlphaReset();
    }

    public void CorrectAnswerFinished()
    {
        if (IsTrayFull)
            EndGameAnimations();
        else
            AfterWrongAnswer();
    }

    public void EndGameAnimations()
    {
        StopConveyor();
        challengeController.CloseOptions();
        StaticGameValues.IsChallengeCompleted = true;
        DisableCollider();
        challengeController.FadeEach(foodItems, 0, FadeTime);
        // The delay of 1 second outlasts the fade of 0.5, so the leftover foods are gone before
        // the jump.
        After(EndDelay, JumpToEndGame);
    }

    public void FoodFinish() => timeLineControllerInstance.JumpToSpecificTime(endAnimTime);

    public void FoodItemFade() => challengeController.FadeEach(foodItems, Dimmed, FadeTime);

    public void FoodAlphaReset() => challengeController.FadeEach(foodItems, 1, FadeTime);

    /// <summary>
    /// Goes through the unserved foods only, so one on the tray cannot be tapped again. With a full
    /// tray it leaves them all off, even though the challenge controller calls it after the last
    /// feedback.
    /// </summary>
    public void EnableCillider() => foodItems.ForEach(food => food.Require<Collider>().Enabled = !IsTrayFull);

    public void DisableCollider() => Array.ForEach(myFoodObjects, food => food.Require<Collider>().Enabled = false);

    protected override void OnStart()
    {
        float screenWidth = Camera.Main.View.Max.X;
        // Both ends lie outside the view. If it reaches 9 to each side, foods start at -15 and
        // leave the belt at 12.
        conveyotStart.Position = conveyotStart.Position with { X = -Spacing - screenWidth };
        conveyorEnd.Position = conveyorEnd.Position with { X = screenWidth + Overrun };
        foodItems.ForEach(waiting.Enqueue);
        challengeController.CloseOptions();
    }

    /// <summary>
    /// The flag is static and would otherwise stay set after this controller is gone.
    /// </summary>
    protected override void OnDisable() => ConveyorBeltGear.isConveyorBeltMoving = false;

    protected override void OnFixedUpdate()
    {
        if (!moveFoodItem)
            return;
        var (food, slot) = (selectedFoodItem, targetPosition.Position);
        if (Vector2.Distance(food.Position, slot) < OnSlot)
        {
            moveFoodItem = food.Part(OptionPart.Mark).Active = false;
            return;
        }
        // The share is taken of the distance still left, and it grows with time, so the food
        // speeds up and then settles. For a journey of 6 it is about a quarter after half a
        // second. A length of zero never gets here, because the check above ends the flight first.
        float part = Math.Clamp(
            (Clock.FixedDelta + (float)(Clock.Time - startTime) * FlightRate) / journeyLength,
            0,
            1
        );
        food.Position = Vector2.Lerp(food.Position, slot, part);
        food.Rotation = Vector2.Distance(food.Position, slot) < NearSlot ? 0 : Spin * part;
    }

    /// <summary>
    /// The flag and the gears are set in one step, so that they cannot disagree.
    /// </summary>
    private void RunBelt(bool isMoving) =>
        World.Find<ConveyorBeltGearHandler>()!.GearMovement(conveyorBeltON = isMoving);

    /// <summary>
    /// Keeps its distance behind the food before it, even while that one has not yet reached the start.
    /// </summary>
    private void populateObject()
    {
        if (!conveyorBeltON || !waiting.TryDequeue(out var food))
            return;
        float start = conveyotStart.Position.X;
        float lead = lastOnBelt!.Position.X - start;
        // With a lead of 4 the food goes 2 before the start, which keeps it 6 behind the last one.
        // The limit of 12 keeps the new place left of -screenWidth, so no food turns up in the
        // middle of the view.
        food.Position = food.Position with { X = lead < 2 * Spacing ? start + lead - Spacing : start };
        (food.Require<Game_017TranslateObject>().readyToMove, lastOnBelt) = (true, food);
    }

    private async Task MoveFoodItemToTray(SceneObject fooditem, SceneObject target)
    {
        await Delay(FlightDelay);
        gameController.SwitchAvatar(true);
        gameController.gameData.avatarFront!.Require<AvatarController>().PlayAnimation("Av_F_Celebration_1");
        (selectedFoodItem, targetPosition, moveFoodItem) = (fooditem, target, true);
        (journeyLength, startTime) = (Vector2.Distance(fooditem.Position, target.Position), Clock.Time);
        optionsSounds.PlayOneShot(transitAudio);
        // The feedback waits the full 2 seconds even if the food has landed sooner.
        await Delay(FlightTime);
        challengeController.CheckAnswer_OptionSelection(
            fooditem.Require<Game_017TranslateObject>().myChallengeId,
            true
        );
    }

    private void JumpToEndGame() => timeLineControllerInstance.JumpToSpecificTime(EndGameTime);
}
