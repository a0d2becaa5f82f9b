namespace Tembra.Games.Challenge.Game315;

/// <summary>A letter that moves the cloud that it lies on, and can be tapped only while that is inside a window.</summary>
public sealed class Game_315_2A_InteractionManager : GameOption<Game_315_2A_ChallangeController>
{
    private const float distanceToAcceptAnswer = 6.9f;
    private const float distanceToNotAcceptAnswer = -6.9f;
    private const float distanceAfterCanUpdate = -9.3f;

    /// <summary>The way that a cloud goes in a second at a speed of one.</summary>
    private static readonly Vector2 Wind = new(-0.32f, 0);

    private SceneObject Cloud => Owner.Parent!;

    public bool canClickClouds => Cloud.Position.X is < distanceToAcceptAnswer and > distanceToNotAcceptAnswer;

    protected override bool TakesTap => canClickClouds && base.TakesTap;

    protected override void OnUpdate()
    {
        Cloud.Position += Wind * Game.Speed * (float)Clock.Delta;
        Owner.Require<Collider>().Enabled = canClickClouds && !Game.challengeCompleted;
        if (Cloud.Position.X < distanceAfterCanUpdate && Game.Options[^1].interactionObject == Owner)
            Game.CallMethods();
    }
}
