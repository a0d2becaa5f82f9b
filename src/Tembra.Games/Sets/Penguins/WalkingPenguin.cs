namespace Tembra.Games.Sets.Penguins;

/// <summary>A penguin that walks, and hurries once the right one is found. Child 1 is its body; 2 and 3 show that it was chosen.</summary>
public abstract class WalkingPenguin : GameOption<PenguinController>
{
    public const float Walking = 4;

    private const float Hurrying = 5;
    private const float Dashing = 11;

    public bool IsCorrect;
    public float speed = Walking;

    public Animator Body => Owner.Children[1].Require<Animator>();

    /// <summary>The speed of the chosen penguin in the final run.</summary>
    protected virtual float FinalSpeed => Hurrying;

    public void ShowChosen(bool isChosen) => Owner.Children[2].Active = Owner.Children[3].Active = isChosen;

    public void Celebrate()
    {
        Owner.Children[2].Active = true;
        Body.SetTrigger("celebrate");
    }

    /// <summary>After the right answer it takes two steps in every frame.</summary>
    protected override void OnUpdate()
    {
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
