using Tembra.Games.Sets.HandLed;

namespace Tembra.Games.Guided.Game545;

/// <summary>In the playroom, every kind deed fills one more heart on the wall.</summary>
public sealed class Game545Scene() : GuidedScene(545, Setting.Playroom, new Helping(level: 2))
{
    private const float HeartSize = 0.8f;
    private static readonly Sprite EmptyHeart = Pictures.Heart.Sprite.Silhouette(Color.Hex("#EAC896"));

    /// <summary>By what is brought: how they look then, and where it goes, from the middle of the frame.</summary>
    private static readonly Dictionary<Thing, (Sprite? Look, Vector2 Place, float Size)> Helped = new()
    {
        [Pictures.Coat] = (Actor.Grandpa.Portrait, new(0, -0.35f), 1),
        [Pictures.WateringCan] = (Pictures.Plant, new(0.6f, 0.35f), 0.9f),
        [Pictures.Crayon] = (null, new(0.35f, -0.45f), 0.7f),
        [Pictures.Broom] = (Actor.Man.Portrait, new(0.65f, -0.25f), 1.1f),
        [Pictures.Glasses] = (Actor.Grandma.Portrait, new(0, 0.2f), 0.5f),
    };

    public override Sprite Icon => Pictures.Heart;

    protected override Line Story =>
        new("Every time we help, we win a heart!", "¡Cada vez que ayudamos, ganamos un corazón!");

    protected override void Build(Stage stage)
    {
        stage.KeepsForEnding();
        var frames = new Frames(
            stage,
            FrameShapes.Card,
            new()
            {
                Count = 2,
                Size = new(2.7f),
                Layout = Layout.Ground(-3.6f),
            }
        );
        var game = stage.Controller(
            new Override_GP_Game_545_ChallengeController
            {
                greenFrame = frames.Green,
                frameSprites = [frames.In(Hue.Yellow), frames.In(Hue.Purple), frames.In(Hue.Pink)],
            }
        );
        stage.LeadsByHand(game);
        stage.EndsOnBigOptions(game.FadeInBigOptions);

        var pictures = stage.Subjects(
            new() { On = Holders.Frame, Area = Bounds.Around(new Vector2(0, 2.5f), new Vector2(2.9f)) }
        );
        foreach (var round in stage.Rounds)
            ShowHelp(stage, round, pictures[round.Index][0]);
        foreach (var round in stage.Rounds)
            stage.Prop(EmptyHeart, HeartPlace(stage, round), HeartSize, order: -10);
        stage.Gathers(
            round =>
                stage.Prop(Pictures.Heart, HeartPlace(stage, round), HeartSize, order: 30).Animated(Motions.Breathe),
            Sounds.Sparkle
        );
    }

    /// <summary>Whoever has been helped looks happier for it, in the same frame.</summary>
    private static void ShowHelp(Stage stage, StagedRound round, SpriteRenderer picture)
    {
        var (helped, place, size) = Helped[(Thing)round.Right.Choice.Value];
        var frame = picture.Sprite!.Size;
        var help = stage
            .Prop(round.Right.Choice.Picture, picture.Owner.Position + place, size, picture.Owner, order: -9)
            .Hidden();
        round.FillsGap(() =>
        {
            picture.Sprite = Holders.Frame.With(helped ?? round.Lesson.Shown[0]).Fitted(frame.X, frame.Y);
            help.Active = true;
        });
    }

    private static Vector2 HeartPlace(Stage stage, StagedRound round) => new(stage.InRow(round, step: 1.1f), 0.55f);
}
