/*
 * Sets four bare animals in a zigzag under a washing line and asks for two right answers a round.
 * The controller is made first, since the second question is wired to it. Gathers then receives a
 * round's photo of the right animals, while the peg that holds it is placed directly on the scene.
 */
using Tembra.Games.Challenge.Sets.TwoAnswers;
using Tembra.Games.Sets.AnimalSizes;

namespace Tembra.Games.Challenge.Game329;

/// <summary>On the savanna, the child finds two animals that are alike, and their photo is hung up to dry.</summary>
public sealed class Game329Scene() : ChallengeScene(329, Setting.Savanna, new AnimalsAlike(level: 1))
{
    private const float LineHeight = 3.2f;
    private const float PhotoSize = 2;

    public override Sprite Icon => Pictures.Camera;

    protected override Line Story => new("We are taking photos of animals!", "¡Estamos tomando fotos de animales!");

    protected override Round Adapted(Round round, int challenge) => round.WithSizes();

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Game329_ChallengeOverride());
        stage.Options(
            new()
            {
                Count = 4,
                IsBare = true,
                Size = new(3.1f),
                Layout = Layout.At(new(-3.9f, -3.5f), new(-1.3f, -2.5f), new(1.3f, -3.5f), new(3.9f, -2.5f)) with
                {
                    Anchor = 0,
                },
                Motion = Motions.Breathe,
            }
        );
        stage.AsksForSecondAnswers(game);
        stage.Prop(Layout.WashingLine().Furniture!(stage.Scene.Setting), new Vector2(0, LineHeight), order: -8);
        stage.Gathers(
            round =>
            {
                // The peg is there from the start, so that the bare line tells what it is for.
                var photo = new Vector2(stage.InRow(round, 2.15f), LineHeight - 0.8f);
                // The photo's centre is at 3.2 - 0.8 = 2.4, and the peg sits 2 * 0.32 = 0.64 above
                // it, at 3.04, just under the line. The offset scales with PhotoSize, so a larger
                // photo keeps its peg near the top edge.
                stage.Prop(WashingDayArt.Peg, photo + Vector2.UnitY * PhotoSize * 0.32f, order: 1);
                return stage.Prop(Photo(round), photo, PhotoSize);
            },
            Sounds.Shutter
        );
    }

    private static Sprite Photo(StagedRound round) =>
        Cards
            .Blank(Hue.At(round.Index), 280, 180)
            .With(Groups.Line([.. round.Lesson.Right.Select(animal => animal.Picture)]));
}
