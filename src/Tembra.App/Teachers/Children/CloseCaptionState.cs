/*
 * Edits a copy of the caption setting held in checkBtn and fontSize, which reaches the child's
 * record only through Save. AddUIFunctions loads the record, remembers it in shown and then
 * attaches the switch's handler. From there the switch drives the sizes through ChooseSize, and
 * the sizes drive fontSize and the preview through ApplySize. Save sends the setting and leaves at
 * once, while SaveCloseCaption deals with the answer whenever it comes. Both ways out take account
 * of the unsaved draft of the edit page.
 */
using Tembra.App.Teachers.Controls;
using Tembra.Art.Theme;
using Tembra.Art.Type;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Children;

/// <summary>Switches a child's captions on or off, and sets their size.</summary>
[ScreenOf(UIState.closeCaptionState)]
public sealed class CloseCaptionState : TeacherScreen<ChildArguments>
{
    private const int NoSize = 0;
    private const float PixelsPerPoint = 0.5f;

    /// <summary>The backend's way of saying that captions are now off.</summary>
    private const int CaptionsOff = 404;

    /// <summary>In the order of their codes, from <see cref="CaptionSize.Big"/>.</summary>
    private static readonly (string Name, float Points)[] Sizes = [("Large", 80), ("Medium", 65), ("Small", 55)];

    private readonly Switch checkBtn = new("Show captions in games") { AlignSelf = Align.Start };
    private readonly ChoiceRow sizes = new()
    {
        AlignSelf = Align.Start,
        Choices = [.. Sizes.Select(size => new RadioButton(size.Name))],
    };
    private readonly Label captionText = new("Can you find the red apple?", new(Fonts.Learning, 1, Shades.Surface))
    {
        Anchor = Anchor.Center,
        Padding = new(Space.Large, Space.Small),
        Background = new Box(Shades.Text, Space.Medium),
    };
    private int fontSize = NoSize;
    private (bool IsOn, int FontSize) shown;

    public int childId => Arguments.ChildId;

    public override Control? FirstFocus => checkBtn;

    /// <summary>
    /// Compares with the state at opening, not with what was clicked. Captions opened at Small,
    /// switched off and on again, end at Medium and count as changed; opened at Medium, the same
    /// clicks leave no change.
    /// </summary>
    private bool HasChanges => (checkBtn.IsOn, fontSize) != shown;

    protected override void AddUIFunctions()
    {
        var child = Account.getChild(childId) ?? new Child();
        if (child.id > 0)
            dataController.recentlyUsedChildId = $"{child.id}";
        sizes.Changed = ApplySize;
        // Captions count as on only with both the flag and a size, so a record with the flag set
        // and size 0 opens as off. The switch has no handler yet, so setting it here does not
        // replace the child's own size with Medium.
        captionText.Visible = checkBtn.IsOn = child is { has_closed_captions: true, font_size: not NoSize };
        if (checkBtn.IsOn || child.font_size == NoSize)
            ChooseSize(child.font_size is CaptionSize.Big or CaptionSize.Small ? child.font_size : CaptionSize.Medium);
        // Taken after the starting size is chosen, so that the Medium given to a record without a
        // size does not itself look like a change.
        shown = (checkBtn.IsOn, fontSize);
        checkBtn.Changed = hasCaption =>
        {
            captionText.Visible = hasCaption;
            ChooseSize(hasCaption ? CaptionSize.Medium : NoSize);
        };

        var sample = new Stack
        {
            Height = 180,
            Background = new Box(Shades.Hover, Space.ControlRadius),
            Children = [captionText],
        };
        var childNameText = "Child :" + child.getName();
        var returnAreaBtn = TeacherAreaButton(LeaveForTeacherArea);
        var saveAndExitBtn = new PrimaryButton("Save and Exit") { Clicked = Save };
        // Asks about this page's changes alone, because going back hands the draft on instead of
        // losing it.
        OfferBack(() => Prompts.Leave(HasChanges, GoToEditChild));
        Show(
            new TeacherPage(
                new PageHeader("Closed Captions", childNameText),
                new Card
                {
                    Children =
                    [
                        checkBtn,
                        new FormField("Text size", sizes),
                        new Label("Preview", TypeScale.Label),
                        sample,
                    ],
                },
                Layout.Buttons(returnAreaBtn, saveAndExitBtn)
            )
        );
    }

    protected override void OnCreate()
    {
        Owner.Add(new KeyFunctionality());
        Owner.Add(new NavigationArrow());
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        // Both events belong to their types, not to this page, so they outlive it. Each handler
        // added here must be removed in OnDisable, or a page that is gone would go on answering
        // keys.
        KeyFunctionality.spaceBarSelection += FlipFromSizes;
        NavigationArrow.ChangeNavigation += GoToSizes;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        KeyFunctionality.spaceBarSelection -= FlipFromSizes;
        NavigationArrow.ChangeNavigation -= GoToSizes;
    }

    /// <summary>
    /// It is static and takes the child's id because the page has usually been left by the time the
    /// answer comes.
    /// </summary>
    private static void SaveCloseCaption(InCloseCaptionResponce answer, int childId)
    {
        var areOff = answer is { success: false, statusCode: CaptionsOff };
        if (areOff)
            AppLogs.Debug("close caption setting is off");
        else if (answer is { IsAccepted: true, Data: null })
            AppLogs.Warning("A child has not on close captioning setting");

        // A failure with status 404 is an answer here: with data it is stored like a success, and
        // without data it ends in the log alone. Other answers that can't be stored are told to
        // the adult unless they are accepted, with status 0 shown as an unreachable backend.
        if (answer.Data is not { } saved || !(answer.success || areOff))
        {
            if (!areOff && !answer.IsAccepted)
                Prompts.Tell(
                    "Captions Not Saved",
                    answer.statusCode == 0 ? ConnectionTrouble.Unreachable : answer.Reason()
                );
        }
        else if (dataController.user?.getChild(childId) is not { } child)
            AppLogs.Debug("Editchild is null");
        else
        {
            (child.has_closed_captions, child.font_size, child.child_user_id) = (
                saved.has_closed_captions,
                saved.font_size,
                saved.child_user_id
            );
            StoredSignIn.SetUser(dataController.user);
        }
    }

    // The switch and the sizes share their keys: Space flips the one, and the arrows set the other.
    private void FlipFromSizes()
    {
        if (sizes.IsFocused)
            checkBtn.Click();
    }

    private void GoToSizes()
    {
        if (checkBtn.IsFocused)
            Focus.Select(sizes);
    }

    /// <summary>
    /// Turns a size code into a place in Sizes: Big gives 0, and NoSize gives minus Big, which
    /// ApplySize takes as no choice.
    /// </summary>
    private void ChooseSize(int code) => sizes.currentIndex = code - CaptionSize.Big;

    /// <summary>Switching captions off clears the mark, and the size is remembered.</summary>
    private void ApplySize()
    {
        // Without a choice fontSize keeps its last value, and Sizes is not read with a negative
        // index. Switching off at Small therefore still saves the code of Small, with
        // has_closed_captions false.
        if (sizes.currentIndex < 0)
            return;
        fontSize = sizes.currentIndex + CaptionSize.Big;
        // Half the points become the preview's size: 80 gives 40, 65 gives 32.5 and 55 gives 27.5.
        captionText.Style = captionText.Style with { Size = Sizes[sizes.currentIndex].Points * PixelsPerPoint };
    }

    /// <summary>What is not yet saved about the child would be lost as well.</summary>
    private void LeaveForTeacherArea() => Prompts.Leave(HasChanges || Arguments.Unsaved is not null, GoToControlPanel);

    private void GoToEditChild() => controller.GoToEditChildState(childId, Arguments.Unsaved);

    private void Save()
    {
        var now = Clock.Now.ToBackendText();
        var setting = new CloseCaptionModel
        {
            child_user_id = childId,
            has_closed_captions = checkBtn.IsOn,
            font_size = fontSize,
            created_by = Account.id,
            created_on = now,
            updated_by = Account.id,
            updated_on = now,
        };
        // The page is left without waiting for this. The id comes from setting, so the answer is
        // matched to the child it was sent for.
        Routine.Start(async () =>
            SaveCloseCaption(await new CloseCaptionService().CloseCaptionRequest(setting), setting.child_user_id)
        );
        GoToEditChild();
    }
}
