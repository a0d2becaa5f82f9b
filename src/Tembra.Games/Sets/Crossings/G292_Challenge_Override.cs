using Tembra.Games.Sets.Driving;

namespace Tembra.Games.Sets.Crossings;

/// <summary>
/// Two lights stop and start a car. At a crossing they work the water instead: red for the car lets it flow. A short
/// trip ends at its crossing, and a long one drives on from there to a second.
/// </summary>
public sealed class G292_Challenge_Override : ChallengeController
{
    public const int ShortTripCrossing = 6;
    public const int FirstCrossing = 4;
    public const int RoadAgain = 7;
    public const int SecondCrossing = 9;

    /// <summary>The one that stops the car, and the one that starts it.</summary>
    public required SceneObject[] trafficLights;

    /// <summary>By challenge.</summary>
    public required SceneObject[] lightHighlights;

    public required G292_StoneTrigger road;
    public required Animator plimbo;
    public required AudioSource carAudio;
    public required AudioClip carBreak;

    private ConveyorBeltGearHandler conveyorBeltGearHandler = null!;

    public bool IsLongTrip => IsLong(Rules.gameNumber);

    public override PlayRules PlayRules { get; } = Dashboard.Rules with { PlaysSkipSection = false, SkipDelay = 1 };

    public static bool IsLong(int gameNumber) => gameNumber is >= 304 and <= 307;

    public static bool IsRoad(int gameNumber, int challenge) =>
        IsLong(gameNumber)
            ? challenge is < FirstCrossing or (>= RoadAgain and < SecondCrossing)
            : challenge < ShortTripCrossing;

    /// <summary>Whether the challenge opens with the drive up to a crossing.</summary>
    public static bool Arrives(int gameNumber, int challenge) =>
        IsRoad(gameNumber, challenge - 1) && !IsRoad(gameNumber, challenge);

    /// <summary>Whether the light goes out once the question has been asked.</summary>
    public static bool IsFromMemory(int gameNumber, int challenge) => IsLong(gameNumber) && challenge == FirstCrossing;

    protected override void OnCreate()
    {
        base.OnCreate();
        conveyorBeltGearHandler = Owner.Require<ConveyorBeltGearHandler>();
        conveyorBeltGearHandler.GearMovement(false);
    }

    /// <summary>On the way to a crossing the last light stays on, until the box turns it.</summary>
    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        if (!Arrives(Rules.gameNumber, ChallengeId))
            ShowLight();
    }

    /// <summary>At the first crossing of a long trip the light goes out, and has to be remembered.</summary>
    public override void QuestionFinished()
    {
        base.QuestionFinished();
        if (IsFromMemory(Rules.gameNumber, ChallengeId))
            lightHighlights[ChallengeId - 1].Active = false;
    }

    public void ShowLight()
    {
        lightHighlights.ElementAtOrDefault(ChallengeId - 2)?.Active = false;
        lightHighlights[ChallengeId - 1].Active = true;
    }

    public void TimelinePause() => timeLineControllerInstance.Pause();

    public void TimelineResume() => timeLineControllerInstance.Resume();

    public void CarStart() => carAudio.Play();

    public void CarStop()
    {
        carAudio.Stop();
        carAudio.PlayOneShot(carBreak);
    }

    public void EndGameCarStop()
    {
        plimbo.SetTrigger(Dashboard.GroundStop);
        CarStop();
    }

    public void Drive(bool go)
    {
        conveyorBeltGearHandler.GearMovement(road.isPlatformMoving = go);
        if (go)
            CarStart();
        else
            EndGameCarStop();
    }

    protected override void OnCorrect(Answer answer) => Obey(isRed: answer.Object == trafficLights[0]);

    protected override void OnSkip(int challenge)
    {
        Obey(isRed: lightHighlights[challenge - 1].Name == Dashboard.RedHighlight);
        if (IsLongTrip && challenge == FirstCrossing)
            road.StopWaterMoving();
    }

    private void Obey(bool isRed)
    {
        if (IsRoad(Rules.gameNumber, ChallengeId))
            Drive(!isRed);
        else
            road.isWaterMoving = isRed;
    }
}
