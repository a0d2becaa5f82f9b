using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.Overlay;

/// <summary>The grown-up gate: four shuffled numbers, to be tapped in the order that only a reader can learn.</summary>
public sealed class ParentalGateController : Dialog
{
    private const float KeySize = 96;

    private static readonly string[] NumberWords = ["one", "two", "three", "four"];

    private readonly Row numButtons = new()
    {
        Gap = Space.Large,
        Justify = Align.Center,
        Padding = new(0, Space.Small),
    };
    private Action? parentalSuccessAction;
    private int tapped;

    public ParentalGateController()
        : base("For Grown-Ups")
    {
        var order = string.Join(", ", RightOrder.Select(number => NumberWords[number - 1]));
        Cancelled = OnClickCancelButton;
        Body.Children =
        [
            new Paragraph("To continue, tap the numbers in this order:"),
            new Label(order, TypeScale.Heading.Centered()),
            numButtons,
        ];
        Buttons.Children = [new SecondaryButton("Cancel") { Clicked = OnClickCancelButton }];
    }

    public static IReadOnlyList<int> RightOrder => BuildSettings.Load().GateOrder();

    /// <summary>Runs when the gate is failed or cancelled.</summary>
    public Action? closeParentalGateAction { get; set; }

    /// <summary>Opens the gate. It closes again before the action runs.</summary>
    public void SetParentalSucessAction(Action callback)
    {
        (parentalSuccessAction, tapped) = (callback, 0);
        var keys = RightOrder.Select(NumberKey).ToList();
        Chance.Shuffle(keys);
        numButtons.Children = keys;
        Visible = true;
        Focus.Select(keys[0]);
    }

    public void SetParentalGateCloseAction(Action? callback) => closeParentalGateAction = callback;

    private Button NumberKey(int number) =>
        new()
        {
            Name = $"Gate {number}",
            Width = KeySize,
            Height = KeySize,
            Look = Looks.Secondary,
            Clicked = () => OnClickNumericButton(number),
            Children = [new Label($"{number}", TypeScale.Display.Centered())],
        };

    private void OnClickNumericButton(int num)
    {
        var isRight = num == RightOrder[tapped++];
        if (isRight && tapped < RightOrder.Count)
            return;

        Hide();
        (isRight ? parentalSuccessAction : closeParentalGateAction)?.Invoke();
    }

    private void OnClickCancelButton()
    {
        var closed = closeParentalGateAction;
        (parentalSuccessAction, closeParentalGateAction) = (null, null);
        Hide();
        closed?.Invoke();
    }
}
