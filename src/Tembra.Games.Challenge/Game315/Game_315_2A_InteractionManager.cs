namespace Tembra.Games.Challenge.Game315;

/// <summary>A letter that moves the cloud that it lies on, and can be tapped only while that is inside a window.</summary>
public sealed class Game_315_2A_InteractionManager : GameOption<Game_315_2A_ChallangeController>
{
    // From the cloud's starting place: the two edges of the window, and the end of its way.
    public required float distanceToAcceptAnswer;
    public required float distanceToNotAcceptAnswer;
    public required float distanceAfterCanUpdate;

    private SceneObject Cloud => Owner.Parent!;

    private bool canClickClouds =>
        Cloud.LocalPosition.X < distanceToAcceptAnswer && Cloud.LocalPosition.X > distanceToNotAcceptAnswer;

    public override void Tap()
    {
        if (canClickClouds)
            base.Tap();
    }

    protected override void OnUpdate()
    {
        Cloud.LocalPosition -= Vector2.UnitX * Game.Speed * (float)Clock.Delta;

        // Keeps the keyboard's focus off a letter that would not take the tap.
        Owner.Require<Collider>().Enabled = canClickClouds && !Game.challengeCompleted;
        if (Cloud.LocalPosition.X >= distanceAfterCanUpdate)
            return;
        (Cloud.LocalPosition, Cloud.Active) = (Vector2.Zero, false);
        if (Game.Options[^1].interactionObject == Owner)
            CallMethods();
    }

    /// <summary>The last letter of the row has passed.</summary>
    private void CallMethods()
    {
        Game.Speed = 0;
        if (Game.CorrectAnswerGiven)
            Game.CorrectAnswerFinished();
        else
            Game.PlaySkipAnimation();
    }
}
