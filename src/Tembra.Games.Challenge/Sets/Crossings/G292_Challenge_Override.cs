using Tembra.Games.Challenge.Sets.Driving;

namespace Tembra.Games.Challenge.Sets.Crossings;

/// <summary>
/// Two lights stop and start a car. At a crossing they work the water instead: red for the car lets it flow. A short
/// trip ends at its crossing, and a long one drives on from there to a second.
/// </summary>
public sealed class G292_Challenge_Override : DrivingController
{
    public required Trip trip;

    /// <summary>The one that stops the car, and the one that starts it.</summary>
    public required SceneObject[] trafficLights;

    /// <summary>By challenge.</summary>
    public required SceneObject[] lightHighlights;

    public required G292_StoneTrigger road;
    public required Animator plimbo;
    public required AudioSource carAudio;
    public required AudioClip carBreak;

    private ConveyorBeltGearHandler conveyorBeltGearHandler = null!;

    public override PlayRules PlayRules { get; } = Dashboard.Rules;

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
        if (!trip.Arrives(ChallengeId))
            ShowLight();
    }

    protected override void OnQuestionAsked(int challenge)
    {
        if (trip.IsFromMemory(ChallengeId))
            PutOutLight();
    }

    public void PutOutLight() => lightHighlights[ChallengeId - 1].Active = false;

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

    /// <summary>The next challenge's light comes on already.</summary>
    public void StopAtNextLight()
    {
        PutOutLight();
        lightHighlights[ChallengeId].Active = true;
        Drive(false);
    }

    protected override void OnCorrect(Answer answer) => Obey(isRed: answer.Object == trafficLights[0]);

    protected override void OnLost(int challenge) =>
        Obey(isRed: lightHighlights[challenge - 1].Name == Dashboard.RedHighlight);

    /// <summary>The light that was to be remembered comes back.</summary>
    private void Obey(bool isRed)
    {
        if (trip.IsFromMemory(ChallengeId))
            ShowLight();
        if (trip.IsRoad(ChallengeId))
            Drive(!isRed);
        else
            road.isWaterMoving = isRed;
    }
}
