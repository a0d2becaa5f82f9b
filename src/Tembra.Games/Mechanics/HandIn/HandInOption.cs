namespace Tembra.Games.Mechanics;

/// <summary>The green button as a challenge's one option: it is tapped even in a drag game.</summary>
public sealed class HandInOption : InteractionManager
{
    public const float Size = 1.7f;

    public static readonly Sprite Released = Controls.GreenButton.Fitted(Size, Size);
    public static readonly Sprite Pressed = Controls.GreenButtonPressed.Fitted(Size, Size);

    /// <summary>The part of the button that surrounds a right answer.</summary>
    public const string Ring = "Ring";

    private const string Star = "Star";
    private const double FadeTime = 0.15;

    protected override bool IsDraggable => false;

    /// <summary>
    /// Makes the green button the one option of every round, which its controller alone fades. It has a ring
    /// and a star for a right answer, and its parent holds it in place.
    /// </summary>
    /// <param name="hasWork">Whether there is anything to hand in. Until then the button looks dim.</param>
    public static SceneObject On(
        Stage stage,
        bool isMarkedRight = true,
        InteractionManager? input = null,
        Func<bool>? hasWork = null
    )
    {
        var place = new SceneObject("Place of the button", stage.Play) { Position = new Vector2(6.6f, 0.6f) };
        var button = stage.GreenPicture(place.Position, Size, place).AsOption(input ?? new HandInOption()).OnPlate();
        stage.Prop(Groups.Dot(Hue.Yellow), place.Position, 1.25f * Size, button, order: -1).Named(Ring).Hidden();
        stage.Prop(Marks.Star(new Vector2(Size)), place.Position, parent: button, order: 1).Named(Star).Hidden();
        foreach (var round in stage.Rounds)
            round.Offer(button, round.Lesson.Right[0], isRight: true).Data.isCorrect = isMarkedRight;

        if (hasWork is not null)
            button.DimUntil(hasWork);
        stage.NeedsOneAnswer();
        stage.NeverFadesOptions();
        return button.Hidden();
    }

    public static void ShowFound(SceneObject button, bool isFound)
    {
        foreach (var part in (string[])[Ring, Star])
            button.Part(part).SwitchSoftly(isFound, FadeTime);
    }

    public override void Press()
    {
        base.Press();
        Owner.Picture().Sprite = TakesTap ? Pressed : Released;
    }

    public override void Release() => Owner.Picture().Sprite = Released;

    public override void Tap()
    {
        Release();
        base.Tap();
    }
}
