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
    private readonly Button cancelBtn = new SecondaryButton("Cancel");
    private Action? parentalSuccessAction;

    /// <summary>The numbers that are still to be tapped.</summary>
    private Queue<int> tempOrder = [];

    public ParentalGateController()
        : base("For Grown-Ups")
    {
        var order = string.Join(", ", rightOrder.Select(number => NumberWords[number - 1]));
        Cancelled = cancelBtn.Clicked = OnClickCancelButton;
        Body.Children =
        [
            new Paragraph("To continue, tap the numbers in this order:"),
            new Label(order, TypeScale.Heading.Centered()),
            numButtons,
        ];
        Buttons.Children = [cancelBtn];
    }

    public static IReadOnlyList<int> rightOrder => BuildSettings.Load().GateOrder();

    /// <summary>Runs when the gate is failed or cancelled.</summary>
    public Action? closeParentalGateAction { get; set; }

    /// <summary>The place of the number that has the keyboard, or -1.</summary>
    private int numericIndex => numButtons.Children.ToList().IndexOf(Focus.Selected!);

    /// <summary>Opens the gate. It closes again before the action runs.</summary>
    public void SetParentalSucessAction(Action callback)
    {
        (parentalSuccessAction, tempOrder) = (callback, new(rightOrder));
        var numbers = rightOrder.ToList();
        Chance.ShuffleAwayFrom(rightOrder, numbers);
        numButtons.Children = [.. numbers.Select(NumberButton)];
        Visible = true;
    }

    public void SetParentalGateCloseAction(Action? callback) => closeParentalGateAction = callback;

    protected override bool OnKey(KeyStroke stroke)
    {
        if (stroke.Key is Key.Left or Key.Right)
            NumericNavigator(stroke.Key);
        else if (stroke.Key is Key.Up or Key.Down)
            UpDownNavigator(stroke.Key);
        else
            return base.OnKey(stroke);
        return true;
    }

    private static void Highlight(Element button) => Focus.StepTo((Control)button);

    /// <summary>Walks round the numbers. From outside them, right leads to the first and left to the last.</summary>
    private void NumericNavigator(Key arrow)
    {
        var (index, count) = (numericIndex, numButtons.Children.Count);
        Highlight(numButtons.Children[(arrow == Key.Right ? index + 1 : Math.Max(index, 0) + count - 1) % count]);
    }

    private void UpDownNavigator(Key arrow) =>
        Highlight(arrow == Key.Down ? cancelBtn : numButtons.Children[Math.Max(numericIndex, 0)]);

    private Button NumberButton(int number) =>
        new()
        {
            Name = $"Gate {number}",
            Width = KeySize,
            Height = KeySize,
            Look = Looks.Secondary,
            CountsDoubleAsOne = true,
            Clicked = () => OnClickNumericButton(number),
            Children = [new Label($"{number}", TypeScale.Display.Centered())],
        };

    private void OnClickNumericButton(int num)
    {
        var isRight = tempOrder.TryDequeue(out var expected) && num == expected;
        if (isRight && tempOrder.Count > 0)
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
