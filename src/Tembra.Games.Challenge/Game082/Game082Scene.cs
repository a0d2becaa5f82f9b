using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game082;

/// <summary>
/// At night, a shadow falls on a sheet, and the child puts what makes it into the beam of a flashlight.
/// </summary>
public sealed class Game082Scene() : ChallengeScene(82, Setting.NightSky, new Shadows(level: 3))
{
    private const float ShadowSize = 2.8f;
    private static readonly Vector2 Sheet = new(2.6f, 1.5f);
    private static readonly Vector2 Lamp = new(-4.2f, 1.2f);
    private static readonly Vector2[] Stars =
    [
        new(-2.9f, 3.5f),
        new(-1.7f, 4),
        new(-0.5f, 3.5f),
        new(1.15f, 4.2f),
        new(2.4f, 4.2f),
    ];

    private static readonly Sprite Cloth = Drawn.Sprite(
        "sheet on poles",
        s => s.ShadowSheet(0, 0, 306, 284, Setting.NightSky.DownToGround(Sheet.Y), Paints.Timber)
    );

    private static readonly Sprite Beam = Drawn.Sprite(
        "flashlight beam",
        s => s.Flat(Polygon(40, -26, 400, -150, 400, 100, 40, 26), ((Ink)0xFFF0A0).Alpha(0.35f))
    );

    private static readonly Sprite Torch = Drawn.Sprite(
        "flashlight on a post",
        s =>
        {
            var ground = Setting.NightSky.DownToGround(Lamp.Y);
            s.Shadow(-14, ground, 40);
            s.Bold(Box(-22, 10, 16, ground - 10, 5), Paints.Timber, 3);
            s.Flashlight(-16, 0, 0.85f, Paints.Cherry);
        }
    );

    public override Sprite Icon => Pictures.Flashlight;

    protected override Line Story => new("Welcome to our shadow show!", "¡Llegó nuestro teatro de sombras!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        stage.OwnSubjects();
        var shadows = stage.Each(round => round.Lesson.Shown[0].Fitted(ShadowSize, ShadowSize));
        var spot = stage.Prop(stage.Furniture.Slot(), new Vector2(-1.2f, 1.3f), size: 2);
        stage.Prop(Cloth, Sheet, order: -8);
        stage.Prop(Beam, Lamp, order: -9);
        stage.Prop(Torch, Lamp, order: -7);
        var owl = stage.Prop(Pictures.Owl, Sheet + new Vector2(1.2f, 2.25f), size: 1.1f);
        var game = stage.Controller(
            new Game_082_2A_ChallengeController
            {
                middleGameObject = stage.Prop(shadows[0], Sheet, order: -6).Picture(),
                endgameGameObjects =
                [
                    .. Stars.Select(at => stage.Prop(Pictures.Star, at, 1.2f, stage.Backdrop).Unseen().Picture()),
                ],
                middleSprites = shadows,
                sparkle = Fx.Sparkle.Create(),
            }
        );
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Bubble,
                Size = new(2.5f),
                Layout = Layout.Row(y: -2.4f),
            }
        );
        foreach (var option in stage.Rounds.SelectMany(round => round.Options))
            option.Record.targetObjData = [new() { targetObject = spot }];
        foreach (var option in stage.Rounds[0].Options)
            option.Object.Parent!.Position = option.Home;

        stage.Every(round => round.Correct.Before).Sound(Sounds.Hoot).Signal(() => game.StartHopping(owl));
        stage.Ending.Before.Signal(game.EndGameObjectFadeIn);
        // The last one is still in the beam.
        stage.Reunites(stage.Rounds.SkipLast(1).Select(round => round.Answer), level: -3.6f, step: 2.1f, size: 1.9f);
    }
}
