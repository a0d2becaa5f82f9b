/*
 * Builds the campsite game, in which the chosen photo is carried up to a washing line. Build sets
 * out the line and two cards for each round, then the controller, which needs the holders of those
 * cards. A Delivery does the carrying: its load is the controller's birdOption, and Keeps ties
 * each round to a peg. When a photo arrives, a framed copy that was waiting there unseen is shown.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Game385;

/// <summary>
/// At the campsite, the child finds the photo that shows where something is, and it is hung up on the line.
/// </summary>
public sealed class Game385Scene() : GuidedScene(385, Setting.Campsite.Without("balloon"), new PositionWords(level: 3))
{
    private const float Rope = 3;
    private const float PhotoSize = 1.8f;

    /// <summary>Of a large photo in stage pixels.</summary>
    private const float Side = 300;

    private static readonly Sprite Meadow = Drawn.Sprite(
        "meadow in a photo",
        s =>
        {
            s.Fade(Forms.Box(-130, -130, 260, 150), 0xBDEBFF, 0xE9F9FF);
            s.Flat(Forms.Box(-130, 20, 260, 110), new Ink(Color.Hex("#CDEBB0")));
        }
    );

    public override Sprite Icon => Pictures.Camera;
    protected override Line Story =>
        new("Let's hang up the photos from our trip!", "¡Hay que colgar las fotos de nuestro paseo!");

    protected override void Build(Stage stage)
    {
        stage.Prop(Layout.WashingLine().Furniture!(stage.Scene.Setting), new Vector2(0, Rope), order: -8);
        // Two cards at fixed places, x = -2.4 and 2.4, give the controller a left and a right
        // side.
        stage.Options(
            new()
            {
                Count = 2,
                On = new Holder(Photo(Hue.Brown), Composed.Around(0, -3, 250, 245)) { IsFlat = true },
                Size = new(3.7f),
                Layout = Layout.At(new(-2.4f, -3.5f), new(2.4f, -3.5f)) with { Anchor = 0 },
                Children = OptionStyle.Cards,
            }
        );
        // The sides are the holders of the first round's cards, so the options must be laid out
        // before this.
        var (photo, sides) = (new Delivery(stage), stage.Rounds[0].Options.ConvertAll(option => option.Object.Parent!));
        var game = stage.Controller(
            new GP_Game_385_ChallangeController
            {
                leftOption = sides[0],
                rightOption = sides[1],
                birdOption = photo.Load,
            }
        );
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        stage.PointsLeftAndRightWith(game.WiggleLeftOption, game.WiggleRightOption);
        // An unseen card that spans the line, so that it can serve as one large place to be pulled
        // to.
        var line = stage.Prop(Cards.Blank(Hue.Blue, 840, 240), new Vector2(0, Rope - PhotoSize / 2)).Unseen();
        foreach (var round in stage.Rounds)
        {
            round.AlsoPulledTo.Add(line);
            // Photos hang 2 units apart: index 0 at x = -4, index 2 at 0, index 4 at 4. The y of
            // 2.2 is the photo's middle, and its peg sits half a photo higher, at 3.1.
            var peg = new Vector2((round.Index - 2) * (PhotoSize + 0.2f), Rope - PhotoSize / 2 + 0.1f);
            var frame = stage.Prop(Photo(Hue.At(round.Index)), peg, PhotoSize).Hidden();
            stage.Prop(WashingDayArt.Peg, peg + Vector2.UnitY * PhotoSize / 2, order: 2);
            // The load is kept at 0.87 of the photo's size, and the coloured frame shown next has
            // the full size at the same spot.
            photo
                .Keeps(round, game.DeactivateCorrectOption, peg, PhotoSize * 0.87f)
                .Show(frame)
                .Sound(Sounds.Shutter)
                .Wait(0.4);
        }
    }

    private static Sprite Photo(Hue hue) => Cards.Blank(hue, Side, Side).With(Meadow);
}
