using Tembra.Art.Sketching;
using Tembra.Games.Sets.Placings;

namespace Tembra.Games.Challenge.Game655;

/// <summary>In the meadow, the child answers questions about plants, and after each one pots three of them.</summary>
public sealed class Game655Scene() : ChallengeScene(655, Setting.Meadow, new Plants(level: 4))
{
    private const int Pots = 3;
    private const float PlantSize = 1.3f;
    private const float BenchTop = 0.2f;
    private const float BedLevel = -0.38f;
    private const float PotHeight = 1.15f;

    private static readonly Thing[] Seedlings =
    [
        Pictures.Tulip,
        Pictures.Sprout,
        Pictures.Rose,
        Pictures.Cactus,
        Pictures.Sunflower,
    ];

    public override Sprite Icon => Pictures.Tulip;

    protected override Line Story => new("Let's fill the garden with plants!", "¡Vamos a llenar el jardín de plantas!");

    protected override void Build(Stage stage)
    {
        stage.Options(
            new()
            {
                OnHue = FrameProps.Pail,
                Size = new(2.6f, 2.95f),
                Layout = Layout.Ground(-3.8f),
                Input = () => new Override_Game_655_InteractionManager(),
            }
        );

        var bed = PlantBed(stage);
        var garden = new SceneObject("Garden", stage.Play);
        stage.Shelf(700, new Vector2(0, BenchTop), parent: garden, order: -8);
        var columns = Layout.Row(width: 8.4f).Places(Pots, 0);
        SceneObject[] pots =
        [
            .. columns.Select(
                (at, place) =>
                    stage
                        .Prop(Pot(Hue.At(place)), at with { Y = BenchTop + PotHeight }, parent: garden, order: 12)
                        .Unseen()
            ),
        ];
        SceneObject[] plants = [.. columns.Reverse().Select(at => Plant(stage, at with { Y = -3.6f }, garden))];

        var potted = stage.PlacesAfterEachRound(garden);
        var reminders = stage.Each(round => round.Section("plant reminder", game => game.PauseTimeline));
        var game = stage.Controller(
            new Override_Game_655_ChallengeController
            {
                game_655_ChallenegeObjects = stage.Each(round => new Game_655_ChallenegeObjects(
                    [
                        .. plants.Zip(
                            pots,
                            (plant, pot) => new Game_655_ObjectDataContainer(plant, pot, Rooted(Seedlings[round.Index]))
                        ),
                    ],
                    Pots,
                    potted[round.Index].Start,
                    reminders[round.Index].Start
                )),
                triumphantsound = Sounds.Fanfare,
                particleSystem = Fx.FlowerBurst.At(new Vector2(0, 2.2f)),
            }
        );
        stage.Keyboard = new Override_Game_655_KeyboardAccessibility(game);
        foreach (var round in stage.Rounds)
        {
            round.Special.Before.Hide(bed).Signal(game.EnableBackgroudImages).Signal(game.CanTouchOptionsEnable);
            Steps
                .Together([round.Special.Speech, reminders[round.Index].Speech])
                .Say(new("Tap each plant to put it in a pot.", "Toca cada planta para ponerla en una maceta."));
            potted[round.Index]
                .Before.Signal(game.CanTouchOptionsDisable)
                .Wait(1.6)
                .Signal(game.FadeOutEndGameOptions)
                .Wait(0.6)
                .Hide(garden)
                .Show(bed);
            round.Turns.AddRange(
                plants.Select(plant => new Turn(Move.Tap(plant))
                {
                    When = () => game.canTouchAOptions && plant.Require<Collider>().Enabled,
                })
            );
        }
    }

    /// <summary>A bed behind the pails, in which another plant grows with each right answer.</summary>
    private static SceneObject PlantBed(Stage stage)
    {
        var bed = stage.Prop(Greenery.FencedBed, new Vector2(0, BedLevel), order: -16);
        SceneObject Growing(Sprite plant, float x) =>
            stage.Prop(plant.OnItsFeet(), new Vector2(x, BedLevel - 0.1f), size: 1.5f, bed, order: -14);
        Growing(Pictures.Sunflower, -4);
        Growing(Pictures.Tulip, 4);
        stage.Sprouts(round => Growing(Seedlings[round.Index], stage.InRow(round, step: 1.35f)), Sounds.Pop);
        return bed;
    }

    private static Sprite Rooted(Sprite plant) => plant.WithPivot(0.5f, 0.1f).Fitted(PlantSize, PlantSize);

    private static SceneObject Plant(Stage stage, Vector2 at, SceneObject garden)
    {
        var bed = stage.Prop(Props.Shadow(), at, size: 1.4f, garden, order: -6);
        var plant = stage
            .Prop(Rooted(Seedlings[0]), at, parent: bed)
            .Unseen()
            .AsOption(
                new Override_Game_655_InteractionManager { interactionType = Game_655_InteractionType.ExtraOption }
            );
        plant.Require<TransformAnimation>().speed = 10;
        return plant;
    }

    /// <summary>Its pivot is the middle of its mouth.</summary>
    private static Sprite Pot(Hue hue) =>
        Drawn.Sprite($"{hue} flower pot", s => s.FlowerPot(0, 92, 132, 94, new Ink(hue.Color)));
}
