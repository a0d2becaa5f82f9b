namespace Tembra.Games.Named.CarRace;

/// <summary>The part of a car that is tapped, two levels below its root.</summary>
public sealed class CarInteraction : Component, IKeyboardTarget
{
    public required int myID;

    private CarGameManager carGameManager = null!;

    public void Tap()
    {
        if (carGameManager.readyForAnswer)
            carGameManager.AnswerCheck(myID, Owner);
    }

    protected override void OnCreate() => carGameManager = World.Find<CarGameManager>()!;

    protected override void OnRelease() => Tap();
}
