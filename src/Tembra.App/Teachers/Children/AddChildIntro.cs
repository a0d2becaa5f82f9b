using Tembra.App.Screens.Pages;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Children;

/// <summary>
/// What the add-child screen says before its form: to a new account, the step that it still has to take.
/// </summary>
internal sealed record AddChildIntro(Sprite Icon, string Heading, string Explanation, string Action)
{
    /// <summary>Whether the step of making a class lies behind the adult.</summary>
    private bool HasClass { get; init; } = true;

    /// <summary>Only a new account is told the steps. Later they would look as if nothing had been done yet.</summary>
    private bool TellsSteps { get; init; }

    /// <summary>To a new account it also says whose that is: a colleague may have left it open.</summary>
    public static AddChildIntro For(ADDCHILD panel, bool isOnboarding)
    {
        var intro = Of(panel, isOnboarding);
        return isOnboarding
            ? intro with
            {
                Explanation = $"{intro.Explanation}\nYou are logged in as {dataController.user?.email}.",
                TellsSteps = true,
            }
            : intro;
    }

    private static AddChildIntro Of(ADDCHILD panel, bool isOnboarding) =>
        panel switch
        {
            ADDCHILD.introAddClassPanel when isOnboarding => new(
                Icons.School,
                "Welcome to Tembra",
                "Two short steps, and your children can play.",
                "Add Class"
            )
            {
                HasClass = false,
            },
            ADDCHILD.AutoRosterPanel => new(
                Icons.School,
                "Your Roster Is Not Ready",
                "Your organization sets up your classes and children.",
                "Continue"
            )
            {
                HasClass = false,
            },
            ADDCHILD.missingChildInfoPanel => new(
                Icons.Camera,
                "A Photo Is Missing",
                "Children find their place by their photo. Add it from the dashboard.",
                "Go to Dashboard"
            ),
            _ => new(
                Icons.People,
                "Add a Child",
                "You will need the name and the date of birth. The photo can come later.",
                "Add Child"
            ),
        };

    public MessageCard Card(params Element[] buttons)
    {
        var card = new MessageCard(Icon, Tone.Good, Heading, Explanation) { Width = 800 };
        if (TellsSteps)
            card.Body.Add(
                new Column
                {
                    AlignSelf = Align.Center,
                    Gap = Space.Small + Space.Tiny,
                    Padding = Space.Medium,
                    Children =
                    [
                        Step(1, "Create a class", HasClass),
                        Step(2, "Add each child, with a photo", isDone: false),
                    ],
                }
            );
        card.Buttons.Children = buttons;
        return card;
    }

    private static Row Step(int number, string text, bool isDone)
    {
        const float Side = 36;
        Element mark = isDone
            ? new Badge(Icons.Check, size: Side)
            : new Label($"{number}", TypeScale.Label.Centered())
            {
                Width = Side,
                Height = Side,
                Background = new Box(Shades.Divider, Space.Round),
            };
        return new() { Gap = Space.Medium, Children = [mark, new Label(text, TypeScale.Body)] };
    }
}
