namespace Tembra.Games.Challenge.Game084;

/// <summary>By the waterfall, answers to riddles float up in bubbles, and each right one becomes a sticker.</summary>
public sealed class Game084Scene() : ChallengeScene(84, Setting.Waterfall, new Riddles(level: 4))
{
    private const float AlbumLevel = 2.75f;
    private const float StickerSize = 1.5f;

    protected override Line Story => new("Help me fill my sticker board!", "¡Ayúdame a llenar mi tablero de estampas!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game84_OverrideScript());
        stage.OwnSubjects();
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.Bubble,
                Size = new(2.3f),
                Layout = Layout.Arc(y: -2.75f, rise: 0.5f),
                Motion = Motions.Bob,
            }
        );

        stage.Board(790, 168, new Vector2(0, AlbumLevel), order: -9);
        stage.Gathers(
            round =>
            {
                var place = stage.Prop(
                    stage.Furniture.Slot(),
                    new Vector2(stage.InRow(round, step: 1.9f), AlbumLevel),
                    StickerSize,
                    order: -8
                );
                return stage.Prop(
                    Cards.Picture(round.Right.Choice.Picture, Hue.At(round.Index)),
                    place.Position,
                    StickerSize
                );
            },
            Sounds.Pop
        );
    }
}
