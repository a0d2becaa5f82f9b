namespace Tembra.Games.Challenge.Game314;

/// <summary>A walking penguin. Its children are its shadow, its body, its speed lines and its tick.</summary>
public sealed class Game_314_InteractionManagerOverride : GameOption<Game_314_ChallengeController_Override>
{
    private const float Walking = 4;
    private const float Hurrying = 10;
    private const float Dashing = 22;

    /// <summary>The way that it goes in a second at a speed of one.</summary>
    public required Vector2 Stride;
    public bool IsCorrect;

    public Animator Body => Owner.Children[1].Require<Animator>();

    private float speed =>
        !Game.CurrentChallengeCompleted ? Walking
        : !IsCorrect ? Hurrying
        : Game.isLastopp ? Walking
        : Dashing;

    public void Celebrate()
    {
        Owner.Children[2].Active = Owner.Children[3].Active = true;
        Body.SetTrigger("celebrate");
    }

    protected override void OnUpdate()
    {
        if (Game.IsMoving)
            Owner.Position += Stride * speed * (float)Clock.Delta;
    }
}
