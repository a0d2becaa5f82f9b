namespace Tembra.Games.Challenge.Sets.Penguins;

/// <summary>
/// A penguin that walks, and hurries once the right one is found. A tick shows that it was chosen, and speed lines
/// as soon as it runs.
/// </summary>
public abstract class WalkingPenguin : GameOption<PenguinController>
{
    public const float Walking = 4;

    private const float Hurrying = 5;
    private const float Dashing = 11;

    public bool IsCorrect;
    public float speed = Walking;

    public Animator Body => Owner.Part(Pictures.Penguin.Sprite.Name).Require<Animator>();

    /// <summary>The speed of the chosen penguin in the final run.</summary>
    protected virtual float FinalSpeed => Hurrying;

    private SceneObject SpeedLines => Owner.Part(PenguinArt.SpeedLines.Name);

    public void ShowChosen(bool isChosen) => SpeedLines.Active = Owner.Part(Controls.Tick.Name).Active = isChosen;

    public void Celebrate()
    {
        SpeedLines.Active = true;
        Body.SetTrigger("celebrate");
    }

    /// <summary>After the right answer it takes two steps in every frame.</summary>
    protected override void OnUpdate()
    {
        if (SpeedLines.Active)
            SpeedLines.Picture().Alpha = Game.IsMoving ? 1 : 0;
        if (!Game.IsMoving)
            return;
        Step();
        if (!Game.CurrentChallengeCompleted)
            return;
        speed =
            !IsCorrect ? Hurrying
            : Game.isLastopp ? FinalSpeed
            : Dashing;
        Step();
    }

    private void Step() => Owner.Position -= Vector2.UnitX * speed * (float)Clock.Delta;
}
