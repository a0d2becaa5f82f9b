/*
 * Types on the on-screen keyboard by touch and checks which characters reach a field, how the page
 * is lifted clear of the keyboard and when the keyboard stays away. Open loads a form with the
 * given fields and answers the question whether to enable the keyboard; Touch then focuses a field
 * and lets the page settle. The tests share one page, whose offset shows how far it was moved. Two
 * further tests cover key code names and modifier keys without a form.
 */
using Tembra.App.Accessibility.ScreenKeyboard;
using Tembra.App.Spares;
using Tembra.Art.Theme;
using Tembra.Engine.UI;
using Tembra.Headless;

namespace Tembra.App.Tests.Accessibility;

public sealed class ScreenKeyboardTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly Stack page = new();

    public void Dispose() => host.Dispose();

    /// <summary>
    /// The keys are tapped in order, and those that do not suit the field leave no trace. In the
    /// decimals row the first point is dropped, minus and 1 are taken, then one point, and the next
    /// minus and point are dropped before 5, which gives -1.5. In the first name row the second
    /// delete meets an empty field, and the capitals are back for B.
    /// </summary>
    [Theory]
    [InlineData(ContentType.Name, "", "A n space - _ a", "An_a")]
    [InlineData(ContentType.Name, "last name", "O ' _ n", "On")]
    [InlineData(ContentType.Name, "first name", "A delete delete B o", "Bo")]
    [InlineData(ContentType.DecimalNumber, "decimals", ". - 1 . - . 5", "-1.5")]
    [InlineData(ContentType.IntegerNumber, "", "- 1 - 2", "-12")]
    [InlineData(ContentType.Standard, "three letters", "a b c d", "abc")]
    [InlineData(ContentType.EmailAddress, "", "a @ shift B ?123 7", "a@B7")]
    public void A_field_gets_the_layout_and_only_the_keys_that_suit_it(
        ContentType type,
        string rule,
        string keys,
        string text
    )
    {
        // A length of 0 sets no limit, so just the row with three letters is cut short.
        var field = new TextBox
        {
            ContentType = type,
            MaxLength = rule == "three letters" ? 3 : 0,
            Anchor = Anchor.Top,
        };
        Open("Enable keyboard", field);
        // The adjuster is added by Open, so its rules can be set only now, and they must be in
        // place before the field is touched.
        var rules = field.Owner.Require<InputFieldScreenKeyboardPanelAdjusterCustomOSK>();
        (rules.isLastName, rules.isFirstAndLastNameInputField) = (rule == "last name", rule == "first name");
        rules.allowDecimalNumbers = rule == "decimals";

        Touch(field);
        foreach (var key in keys.Split(' '))
            host.Tap($"Key {key}");

        Assert.Equal(text, field.Text);
    }

    [Theory]
    [InlineData(ContentType.Standard, "teacher")]
    [InlineData(ContentType.Name, "Aaron")]
    public void Two_quick_thumbs_lose_no_letter_beside_a_hand_that_rests(ContentType type, string text)
    {
        var field = new TextBox { ContentType = type, Anchor = Anchor.Top };
        Open("Enable keyboard", field);
        Touch(field);
        // The places are looked up once, before typing. A letter whose own key is not found in
        // that case is looked up as a capital, so both letters at the start of Aaron fall on one
        // key.
        Vector2[] keys =
        [
            .. text.Select(letter =>
                TestHost.PlaceOf(World.FindByName($"Key {letter}") ?? host.Find($"Key {char.ToUpperInvariant(letter)}"))
            ),
        ];
        var input = host.Loop.Input;

        // This finger goes down left of the screen and is never lifted, so the typing fingers are
        // never alone.
        input.PointerDown(new(-20, 400), finger: 99);
        // Each key goes down before the one before it is lifted, as with two thumbs. Key number
        // next is held by finger next + 1, and the extra round at the end lifts the last finger.
        for (var next = 0; next <= keys.Length; next++)
        {
            // One key takes one finger at a time.
            if (next > 0 && next < keys.Length && keys[next] == keys[next - 1])
                input.PointerUp(keys[next - 1], finger: next);
            if (next < keys.Length)
                input.PointerDown(keys[next], finger: next + 1);
            host.Step(2);
            if (next > 0)
                input.PointerUp(keys[next - 1], finger: next);
            host.Step(4);
        }

        Assert.Equal(text, field.Text);
    }

    [Theory]
    [InlineData("Not now")]
    [InlineData("I have an external keyboard")]
    public void The_keyboard_stays_away_unless_it_was_asked_for(string answer)
    {
        var (field, other) = (new TextBox { Anchor = Anchor.Top }, new TextBox { Anchor = Anchor.Center });
        Open(answer, field, other);
        field.Owner.Add(new OnScreenKeyboardTest { feild1 = field, feild2 = other });
        Touch(field);

        Assert.Equal((true, false), (field.IsFocused, KeyboardScript.keyboardEnabled));
    }

    [Fact]
    public void A_low_field_is_lifted_clear_and_put_back_and_the_keyboard_returns_after_it_was_hidden()
    {
        var (low, lower) = (
            new TextBox { Anchor = Anchor.Bottom, Offset = new(0, -200) },
            new TextBox { Anchor = Anchor.Bottom, Offset = new(0, -100) }
        );
        Open("Enable keyboard", low, lower);

        Touch(lower);
        // Negative offsets lead upwards. The field at -100 is lifted by 200 and the one at -200 by
        // 100, so both come to rest at -300, just as high as each other.
        Assert.Equal(-200, page.Offset.Y, 0.1f);
        Touch(low);
        Assert.Equal(-100, page.Offset.Y, 0.1f);

        host.Tap("Key hide");
        host.Run(0.4);
        Assert.Equal(Vector2.Zero, page.Offset);

        // The field was touched before the keyboard was hidden, and a second touch has to bring it
        // back all the same.
        Touch(low);
        host.Tap("Key q");
        host.TapAt(new(20, 20));
        Assert.Equal(("q", false), (low.Text, KeyboardScript.keyboardEnabled));
    }

    [Fact]
    public void A_system_keyboard_lifts_the_field_into_the_top_eighth_until_the_form_goes()
    {
        var field = new TextBox { Anchor = Anchor.Bottom, Offset = new(0, -200) };
        Open("Not now", field);
        Host.Current.Provide<ISystemKeyboard>(new SystemKeyboard(0.4f));
        field.Owner.Add(new InputFieldScreenKeyboardPanelAdjuster { panel = page });

        Touch(field);
        // The field at -200 is lifted by 500 and so ends 700 above its anchor at the bottom.
        Assert.Equal(-500, page.Offset.Y, 0.1f);
        page.Visible = false;
        // No frame runs in between, so hiding the page has to reset the offset at once.
        Assert.Equal(Vector2.Zero, page.Offset);
    }

    [Fact]
    public void It_types_every_letter_that_a_password_may_hold()
    {
        Open("Enable keyboard");
        // The range runs from ! to ~ with both ends, 94 characters without the space. Capitals are
        // sought under their small letter, and inactive keys count, since they belong to layouts
        // not on show.
        var missing = Enumerable
            .Range('!', '~' - '!' + 1)
            .Select(code => (char)code)
            .Where(letter => World.FindByName($"Key {char.ToLowerInvariant(letter)}", includeInactive: true) is null);

        Assert.Equal("", string.Concat(missing));
    }

    /// <summary>
    /// The digits run from 1 to 9 with 0 last, so 30 is 1 and 39 is 0. A code without a name is
    /// given back as a number in brackets.
    /// </summary>
    [Theory]
    [InlineData(29, "Z")]
    [InlineData(30, "1")]
    [InlineData(39, "0")]
    [InlineData(69, "F12")]
    [InlineData(255, "Unknown (255)")]
    public void Key_codes_have_names(long code, string name) => Assert.Equal(name, GCKeyCodeMapper.GetKeyName(code));

    [Fact]
    public void A_modifier_key_is_told_from_others_by_its_code()
    {
        // One of the three calls may log an action: code 4 is no modifier, and 224 is being
        // released, not pressed.
        IOSModifierKeyInputHandler.HandleKeyInput(229, pressed: true);
        IOSModifierKeyInputHandler.HandleKeyInput(4, pressed: true);
        IOSModifierKeyInputHandler.HandleKeyInput(224, pressed: false);

        Assert.Equal(
            ["Shift key action triggered"],
            host.Logged.Entries.Select(entry => entry.Text).Where(text => text.EndsWith("triggered"))
        );
    }

    /// <summary>
    /// The wait gives the page time to finish sliding, so that its offset can be compared.
    /// </summary>
    private void Touch(TextField field)
    {
        host.Tap(field);
        host.Run(0.4);
    }

    /// <summary>
    /// The device must report that no keyboard is attached before the scene loads. The adjusters
    /// are added after the load and before the answer is tapped, so each field has its own by the
    /// time a test touches it.
    /// </summary>
    private void Open(string answer, params TextField[] fields)
    {
        Host.Current.Provide(new DeviceFacts { IsKeyboardAttached = () => false });
        page.Children = fields;
        host.Load(
            SceneRecipe.Of(
                Constants.CP_SCENE_NAME,
                () =>
                {
                    new SceneObject("Form").Add(new Canvas { Children = [page] });
                    KeyboardScript.Install();
                }
            )
        );
        foreach (var field in fields)
            field.Owner.Add(new InputFieldScreenKeyboardPanelAdjusterCustomOSK { panel = page });
        host.Tap(answer);
    }

    private sealed record SystemKeyboard(float HiddenShare) : ISystemKeyboard;
}
