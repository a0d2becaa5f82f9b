/*
 * Replays presses on a DressingChoices that starts from the default look, then compares what is
 * worn with a line of text. The case signs in to a TestApp to get a catalogue, sends the presses
 * in order, and reads the outcome back from Look, HairColours and LockedFacePanel. Styles, colour
 * and lock are joined into one string, so a case states the whole difference.
 */
using Tembra.App.Avatars;
using Tembra.App.Avatars.Dressing;
using Tembra.Playtesting;

namespace Tembra.App.Tests.Avatars;

public sealed class DressingChoicesTests
{
    /// <param name="presses">Styles by name, and hair colours by their place.</param>
    /// <param name="worn">What then differs from the default look.</param>
    [Theory]
    [InlineData("Red hoodie, Tutu", "Red hoodie, Tutu")]
    [InlineData("Red hoodie, Red hoodie", "")]
    [InlineData("Skin tone 9, Skin tone 9", "")]
    [InlineData("Afro, 2, Braids", "Braids, Light brown")]
    [InlineData("Afro, 2, Afro", "Light brown")]
    [InlineData("Afro, 2, 2", "Afro")]
    [InlineData("Afro, 3, Crown, 1, Crown", "Afro, Blond")]
    [InlineData("Crown, Crown", "")]
    [InlineData("Sunglasses, Crown", "Crown, Sunglasses")]
    [InlineData("Sunglasses, Space helmet", "Space helmet, locked")]
    [InlineData("Sunglasses, Space helmet, Bob", "Bob")]
    [InlineData("Space helmet, Crown", "Crown")]
    public void Presses_put_things_on_and_take_them_off(string presses, string worn)
    {
        using var app = new TestApp(withScreens: false).Start();
        app.SignIn();
        var choices = new DressingChoices(app.Catalogue(), AvatarDataObject.Default());

        foreach (var press in presses.Split(", "))
        {
            if (int.TryParse(press, out var place))
                choices.OnAvatarSubStyle_OnClick(place);
            else
                choices.Choose(app.Style(press));
        }

        // Names come out in category order, not press order, so "Sunglasses, Crown" is expected as
        // "Crown, Sunglasses". Styles of the default look drop out.
        var styles = AvatarRecords
            .Categories.SelectMany(app.Catalogue().Styles)
            .Where(choices.Look.Wears)
            .Where(style => !AvatarDataObject.Default().Wears(style));
        // The first colour is skipped, so wearing it adds no name.
        var colour = choices.HairColours.Skip(1).Where(choices.IsWorn);
        string[] found =
        [
            .. styles.Select(style => style.name),
            .. colour.Select(one => one.name),
            .. choices.LockedFacePanel ? ["locked"] : Array.Empty<string>(),
        ];
        Assert.Equal(worn, string.Join(", ", found));
    }
}
