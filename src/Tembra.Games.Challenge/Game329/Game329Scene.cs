using Tembra.Games.Sets.TwoAnswers;

namespace Tembra.Games.Challenge.Game329;

/// <summary>On the savanna, the child finds two animals that are alike, and their photo is hung up to dry.</summary>
public sealed class Game329Scene() : ChallengeScene(329, Setting.Savanna, new AnimalsAlike(level: 1))
{
    private const float LineHeight = 3.2f;

    public override Sprite Icon => Pictures.Camera;

    protected override Line Story => new("We are taking photos of animals!", "¡Estamos tomando fotos de animales!");

    protected override void Build(Stage stage)
    {
        stage.KeepsForEnding();
        var game = stage.Controller(new Game329_ChallengeOverride());
        stage.Options(
            new()
            {
                Count = 4,
                IsBare = true,
                Size = new(2.4f),
                Layout = Layout.Ground(y: -3.3f),
                Motion = Motions.Breathe,
            }
        );
        stage.AsksForSecondAnswers(game);
        stage.Prop(Layout.WashingLine().Furniture!(stage.Scene.Setting), new Vector2(0, LineHeight), order: -8);
        stage.Gathers(
            round =>
                Pegged(
                    stage,
                    stage.Prop(Photo(round.Lesson), new Vector2(stage.InRow(round, 2), LineHeight - 0.75f), size: 1.8f)
                ),
            Sounds.Shutter
        );
    }

    private static SceneObject Pegged(Stage stage, SceneObject photo)
    {
        stage.Prop(
            WashingDayArt.Peg,
            photo.Position + Vector2.UnitY * photo.Picture().LocalBounds.Height / 2,
            parent: photo,
            order: 1
        );
        return photo;
    }

    private static Sprite Photo(Round round) =>
        Cards.Blank(Hue.White, 280, 180).With(Groups.Line([.. round.Right.Select(animal => animal.Picture)]));
}
