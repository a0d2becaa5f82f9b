namespace Tembra.Games.Challenge.Sets.LetterBooks;

/// <summary>The green button beside an open book. It comes and goes in a poof, and is yellow under a finger.</summary>
public sealed class BookButton
{
    private const float Size = 1.7f;

    private readonly Poof poof;

    public BookButton(Stage stage, Vector2 at)
    {
        poof = new(at);
        Owner = Make(stage, at, stage.Play);
        Owner.Require<Collider>().Enabled = false;
        Owner.Scale = Vector2.Zero;
    }

    public SceneObject Owner { get; }

    /// <summary>A button with a picture for each state: as it is, and pressed.</summary>
    public static SceneObject Make(Stage stage, Vector2 at, SceneObject parent)
    {
        var button = new SceneObject("Green button", parent) { Position = at };
        button.Add(new BoxCollider { Size = new(Size) });
        stage.GreenPicture(at, Size, button, order: 5).OnPlate();
        stage.Prop(Controls.GreenButtonPressed, at, Size, button, order: 5).Hidden();
        return button;
    }

    public static void Show(SceneObject button, bool isPressed) =>
        (Picture(button, isPressed: false).Active, Picture(button, isPressed: true).Active) = (!isPressed, isPressed);

    public static SceneObject Picture(SceneObject button, bool isPressed) =>
        button.Part((isPressed ? Controls.GreenButtonPressed : Controls.GreenButton).Name);

    public void PoofIn() => Poof(isThere: true);

    public void PoofOut() => Poof(isThere: false);

    private void Poof(bool isThere)
    {
        poof.Play();
        Owner.Require<Collider>().Enabled = isThere;
        Owner.ScaleTo(isThere ? 1 : 0, 0.25);
    }
}
