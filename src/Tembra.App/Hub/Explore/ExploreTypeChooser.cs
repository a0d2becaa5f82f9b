/*
 * Offers two tiles, Core and Guided Practice, above a language toggle. A tapped tile is only
 * reported through the callback given to the constructor, while a language is written straight
 * into the shared choice. SetInteractiveElementsOnLanguageChange then reads the choice back and
 * sets what can be tapped, so it must run after any change of language and before the panel is
 * shown.
 */
using Tembra.Art.Backdrops;
using Tembra.Art.Speech;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Hub.Explore;

/// <summary>The explore screen's first question: core games or guided practice, and in which language.</summary>
internal sealed class ExploreTypeChooser : Stack
{
    private const float TileWidth = 400;

    private static readonly Color gpButtonMainColor = Color.FromBytes(95, 50, 140);
    /// <summary>
    /// Shown behind the Guided Practice name while that tile cannot be tapped.
    /// </summary>
    private static readonly Color gpButtonDisableColor = Color.FromBytes(181, 217, 255);

    private readonly ExploreChoice choice;
    /// <summary>
    /// Kept in a field, unlike the Core band, because its background is replaced on each refresh.
    /// </summary>
    private readonly Stack gpBand = Band("Guided Practice", gpButtonMainColor);
    private readonly Segments languageToggle;
    private readonly Button gpButton;

    public ExploreTypeChooser(ExploreChoice choice, Action<ExperienceType> chosen)
    {
        this.choice = choice;
        coreButton = Tile(
            Band("Core", Shades.Primary),
            "Games in which children show what they can do.",
            Setting.Farm,
            () => chosen(ExperienceType.Core)
        );
        gpButton = Tile(
            gpBand,
            "Games that teach a skill step by step.",
            Setting.Lagoon,
            () => chosen(ExperienceType.GP)
        );
        // The order of the labels is part of the logic: a segment's index is cast to Language and
        // back, so it must match the enum's numeric values.
        languageToggle = new(ChooseLanguage, "English", "Spanish") { Width = 320, AlignSelf = Align.Center };
        Children =
        [
            new Column
            {
                Anchor = Anchor.Center,
                Gap = Space.Wide,
                Children = [new Row { Gap = Space.Wide, Children = [coreButton, gpButton] }, languageToggle],
            },
        ];
    }

    public Button coreButton { get; }

    public void SetInteractiveElementsOnLanguageChange()
    {
        coreButton.Interactable = choice.Offers(ExperienceType.Core, choice.experienceLanguage);
        gpButton.Interactable = choice.Offers(ExperienceType.GP, choice.experienceLanguage);
        // Follows the Interactable value set just above, so this line must stay after it.
        gpBand.Background = new Box(gpButton.Interactable ? gpButtonMainColor : gpButtonDisableColor, Space.Medium);
        // A language can be picked if at least one of the two types has games in it. One with only
        // Core games stays open, and its Guided Practice tile is then disabled.
        languageToggle.Show((int)choice.experienceLanguage, language => HasGames((Language)language));
    }

    /// <summary>The name of a tile, on the colour of its kind of game.</summary>
    private static Stack Band(string name, Color color) =>
        new()
        {
            Name = name,
            Height = Space.ControlHeight,
            Background = new Box(color, Space.Medium),
            Children = [new Label(name, TypeScale.Heading.In(Shades.Surface)) { Anchor = Anchor.Center }],
        };

    /// <summary>
    /// The button takes its name from the band, so the visible title and the control's name stay
    /// the same.
    /// </summary>
    private static Button Tile(Stack band, string explanation, Setting view, Action clicked) =>
        new()
        {
            Name = band.Name,
            Look = Looks.Tile,
            Width = TileWidth,
            Padding = Space.Medium,
            Clicked = clicked,
            Children =
            [
                new Column
                {
                    Gap = Space.Small,
                    Children =
                    [
                        new Image(view.Still)
                        {
                            Height = 220,
                            Fit = ImageFit.Cover,
                            Radius = Space.Medium,
                        },
                        band,
                        new Footnote(explanation),
                    ],
                },
            ],
        };

    private bool HasGames(Language language) =>
        choice.Offers(ExperienceType.Core, language) || choice.Offers(ExperienceType.GP, language);

    private void ChooseLanguage(int language)
    {
        // The choice is stored first, because the refresh takes the language from it and not from
        // the argument.
        choice.Choose((Language)language);
        SetInteractiveElementsOnLanguageChange();
    }
}
