/*
 * Builds the check-up card and the object that carries it. The three labels that vary start empty
 * and are shared: the card lays them out, and EntryExitCloudManager gets the same instances and
 * writes their texts when it starts.
 */
using Tembra.Art;
using Tembra.Art.Theme;
using Tembra.Art.Things;
using Tembra.Engine.UI;

namespace Tembra.App.Framework.Panels;

/// <summary>The look of the panel that opens a skill check-up.</summary>
internal static class SkillCheckUpView
{
    private const float Width = 800;
    private const float EmblemSize = 72;
    private const float TextSize = 23;

    public static EntryExitCloudManager Build()
    {
        var accent = Palette.Purple.Darker(0.3f);
        var kind = new Label("", TypeScale.Title.In(accent));
        var position = new Label("", TypeScale.Heading.In(accent))
        {
            Padding = new Insets(Space.Large, Space.Small),
            Background = new Box(Palette.Purple.Lighter(0.85f), Space.Round),
        };
        // Needs markup, since the text from GetCloudText carries font, size and line-height tags.
        var explanation = new Label("", TypeScale.Body.WithMarkup() with { Size = TextSize });
        var header = new Row
        {
            Gap = Space.Medium,
            Children =
            [
                new Image(Controls.GoldStar) { Width = EmblemSize, Height = EmblemSize },
                new Title("Skill Check-Up"),
                kind,
                new Spacer(),
                position,
            ],
        };
        var card = new Card
        {
            Anchor = Anchor.Center,
            Width = Width,
            Offset = new Vector2(0, -Space.Large),
            Children = [header, new Divider(), explanation],
        };

        var panel = new SceneObject("Skill Check-Up Panel");
        panel.Add(new Canvas { Children = [card] });
        // Looks for the canvas on its own object when it starts, so both must be added to this
        // panel.
        panel.Add(new SkillCheckPopUpUIController());
        // Hands back the manager rather than the panel; the panel is reached through its Owner.
        return panel.Add(
            new EntryExitCloudManager
            {
                getInputPanelToShowType = kind,
                getInputPanelToShowGameNo = position,
                skillCheckupDescriptionText = explanation,
            }
        );
    }
}
