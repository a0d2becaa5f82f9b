/*
 * Builds the riddle scene: bubbles with options in an arc below, and a board above with one place
 * for each round. Three things share each place: the slot frame at order -8, an unseen yellow
 * highlight at -7 and an unseen picture of the right answer. The controller receives the
 * highlights and pictures as arrays in round order. A signal before each question fades in that
 * round's highlight; when the answer has landed, the controller whitens the picture and blanks the
 * highlight.
 */
namespace Tembra.Games.Guided.Game084;

/// <summary>By the waterfall, the answer to each riddle flies into the next place of a sticker album.</summary>
public sealed class Game084Scene() : GuidedScene(84, Setting.Waterfall, new Riddles(level: 3))
{
    private const float AlbumLevel = 2.3f;
    private const float StickerSize = 1.7f;

    protected override Line Story => new("Help me fill my sticker board!", "¡Ayúdame a llenar mi tablero de estampas!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Options(
            new()
            {
                On = Holders.Bubble,
                Size = new(2.6f),
                Layout = Layout.Arc(y: -2.55f, rise: 0.6f, width: 9.6f),
                Motion = Motions.Bob,
            }
        );
        foreach (var option in stage.Rounds[0].Options)
            option.Object.Add(new TransformAnimation { speed = 14 });
        stage.Board(820, 200, new Vector2(0, AlbumLevel), order: -9);
        // The places keep the order of the rounds. Both arrays below look them up by round.Index,
        // and the controller reads those arrays at ChallengeId - 1, so a different order would
        // light or fill the wrong place.
        var places = stage.Each(round =>
            stage
                .Prop(
                    stage.Furniture.Slot(),
                    new Vector2(stage.InRow(round, step: 1.95f), AlbumLevel),
                    StickerSize,
                    order: -8
                )
                .Position
        );
        var slots = new OptionsRelatedSprites(
            stage.Each(round =>
                stage
                    .Prop(
                        Cards.Picture(round.Right.Choice.Picture, Hue.At(round.Index)),
                        places[round.Index],
                        StickerSize
                    )
                    .Unseen()
                    .Picture()
            ),
            stage.Each(round =>
                stage
                    .Prop(Cards.Blank(Hue.Yellow), places[round.Index], StickerSize, order: -7)
                    .Unseen()
                    .Animated(Motions.Breathe)
                    .Picture()
            )
        );
        var game = stage.Controller(
            new GP_Game_084_ChallegeController { sparkles = Fx.Sparkle.Create(), optionsRelatedSprites = slots }
        );
        // The signals call the controller, so they are added after it exists. Each lights its own
        // round's place over the controller's fade time of half a second.
        foreach (var round in stage.Rounds)
            round.Question.Before.Signal(
                () => game.FadeInObj(slots.optionHighlight[round.Index]),
                "light the next place"
            );
    }
}
