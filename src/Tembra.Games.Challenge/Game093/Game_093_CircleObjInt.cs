namespace Tembra.Games.Challenge.Game093;

/// <summary>A round sign that plays a section of its own when it is pressed while the game waits.</summary>
public sealed class Game_093_CircleObjInt : Component, IKeyboardTarget
{
    public required double timelineJumpTime;

    private TimeLineManager timelineControlllerInstance = null!;

    public void Press()
    {
        if (!StaticGameValues.CanClickGameOptions || !timelineControlllerInstance.isTimelinePaused)
            return;
        timelineControlllerInstance.PauseAndJumpToTime(timelineJumpTime);
    }

    void IKeyboardTarget.Tap() => Press();

    protected override void OnCreate() => timelineControlllerInstance = World.Find<TimeLineManager>()!;

    protected override void OnPress() => Press();
}
