/*
 * Lays out the pots, holes and plants and writes the script that leads through each round. One set
 * of three plants and three holes serves all rounds: the controller gives the plants a new sprite
 * and Prepare moves the holes. A tapped plant flies to a hole, and once the round's plants are
 * potted the script swaps them for still copies that remain in the pots. The sections for potting
 * and reminding are made before the controller, which needs their start times.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Challenge.Sets.Placings;
using static Tembra.Art.Backdrops.Scenery.Paints;

namespace Tembra.Games.Challenge.Game655;

/// <summary>
/// In the meadow, the child answers questions about plants, and after each one pots three of them. No butterfly is about,
/// or it would fly from flower to flower like the bee that is asked for.
/// </summary>
public sealed class Game655Scene()
    : ChallengeScene(655, Setting.Meadow.WithoutLookalikes([Pictures.Butterfly]), new Plants(level: 4))
{
    /// <summary>
    /// Besides the number of pots, this is the number of plants in a round and the count that
    /// finishes it.
    /// </summary>
    private const int Pots = 3;
    private const float PlantSize = 0.76f;
    private const float Soil = 0.05f;

    /// <summary>By round, from the middle of each pot.</summary>
    private static readonly float[] Spots = [-0.56f, -1.12f, 0, 0.56f, 1.12f];

    private static readonly Sprite Hole = Drawn.Sprite(
        "hole for a plant",
        s => s.Flat(Forms.Oval(0, 0, 22, 7), Bark.Dark(0.5f))
    );

    /// <summary>
    /// By round, like Spots, so there must be an entry in both for every round.
    /// </summary>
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
        // The input keeps the default interactionType, GameOption, so a tap on a pail is judged as
        // an answer.
        stage.Options(
            new()
            {
                OnHue = FrameProps.Pail,
                Size = new(2.6f, 2.95f),
                Layout = Layout.Ground(-3.8f),
                Input = () => new Override_Game_655_InteractionManager(),
            }
        );

        // What has been potted stays, and so each pot takes one plant of every kind.
        Vector2[] middles = [.. Layout.Row(width: 9.9f).Places(Pots, 0).Select(at => at with { Y = Soil })];
        SceneObject[] pots =
        [
            .. middles.Select((middle, place) => stage.Prop(LongPot(Hue.At(place)), middle, order: -25)),
        ];
        // Parent of holes and plants, so that one Hide clears them all at the end of a round. The
        // pots and the grown copies are outside it and stay.
        var garden = new SceneObject("Garden", stage.Play);
        SceneObject[] holes =
        [
            .. middles.Select(middle => stage.Prop(Hole, middle, parent: garden, order: -24).Unseen()),
        ];
        SceneObject[] plants = [.. middles.Select(at => Plant(stage, at with { Y = -3.3f }, garden))];

        var potted = stage.PlacesAfterEachRound(garden);
        var reminders = stage.Each(round => round.Section("plant reminder", game => game.PauseTimeline));
        // Every round lists the same plants and holes and differs only in sprite and times. The
        // controller takes its full list from index 3, so there must be at least four rounds.
        var game = stage.Controller(
            new Override_Game_655_ChallengeController
            {
                game_655_ChallenegeObjects = stage.Each(round => new Game_655_ChallenegeObjects(
                    [
                        .. plants.Zip(
                            holes,
                            (plant, hole) =>
                                new Game_655_ObjectDataContainer(plant, hole, Rooted(Seedlings[round.Index]))
                        ),
                    ],
                    Pots,
                    potted[round.Index].Start,
                    reminders[round.Index].Start
                )),
                Pots = pots,
                triumphantsound = Sounds.Fanfare,
                particleSystem = Fx.FlowerBurst.At(new Vector2(0, 2.2f)),
            }
        );
        stage.Keyboard = new Override_Game_655_KeyboardAccessibility(game);
        stage.Reunites(stage.Found(), level: -3.9f, size: 1.9f);
        foreach (var round in stage.Rounds)
        {
            // The first round plants 0.56 left of each middle, the second 1.12 left, and the
            // third, with 0, right in the middle.
            var spots = Array.ConvertAll(middles, middle => middle + Spots[round.Index] * Vector2.UnitX);
            // The copies are sized 0.76 * 1.49, about 1.13, to match the plants that
            // OnOptionsShown scales by PictureScale. Their order falls from -15 in the first round
            // to -19 in the fifth, so no two rounds share one.
            SceneObject[] growing =
            [
                .. spots.Select(spot =>
                    stage
                        .Prop(
                            Rooted(Seedlings[round.Index]),
                            spot,
                            PlantSize * Override_Game_655_ChallengeController.PictureScale,
                            order: -15 - round.Index
                        )
                        .Hidden()
                ),
            ];
            // The controller reads a hole's position when a plant is tapped, so the holes must be
            // moved before the round's planting.
            round.Prepare(() =>
            {
                foreach (var (hole, spot) in holes.Zip(spots))
                    hole.Position = spot;
            });
            round.Special.Before.Signal(game.EnableBackgroudImages).Signal(game.CanTouchOptionsEnable);
            Steps
                .Together([round.Special.Speech, reminders[round.Index].Speech])
                .Say(new("Tap each plant to put it in a pot.", "Toca cada planta para ponerla en una maceta."));
            // Input is shut first. The copies appear before the flown plants fade, so the pots
            // never look empty, and the wait of 0.6 outlasts the fade of 0.5 before the garden is
            // hidden.
            potted[round.Index]
                .Before.Signal(game.CanTouchOptionsDisable)
                .Wait(1.6)
                .Signal(() => Array.ForEach(growing, plant => plant.Active = true), "the plants take root")
                .Signal(game.FadeOutEndGameOptions)
                .Wait(0.6)
                .Hide(garden);
            // The controller switches off the collider of a plant once it is tapped, so its turn
            // is no longer offered.
            round.Turns.AddRange(
                plants.Select(plant => new Turn(Move.Tap(plant))
                {
                    When = () => game.canTouchAOptions && plant.Require<Collider>().Enabled,
                })
            );
        }
    }

    /// <summary>
    /// The pivot lies a tenth of the way up, so a plant placed at a hole stands with its foot in
    /// it.
    /// </summary>
    private static Sprite Rooted(Sprite plant) => plant.WithPivot(0.5f, 0.1f).Fitted(PlantSize, PlantSize);

    /// <summary>
    /// The shadow must stay the plant's direct parent: the controller fades the parent's picture on
    /// a tap, and brings the plant home by setting its local position to zero.
    /// </summary>
    private static SceneObject Plant(Stage stage, Vector2 at, SceneObject garden)
    {
        var bed = stage.Prop(Props.Shadow(), at, size: 1.4f, garden, order: -6);
        // The first seedling is only a start, since OnOptionsShown sets the sprite for each round.
        // ExtraOption makes a tap pot the plant instead of answering.
        var plant = stage
            .Prop(Rooted(Seedlings[0]), at, parent: bed)
            .Unseen()
            .AsOption(
                new Override_Game_655_InteractionManager { interactionType = Game_655_InteractionType.ExtraOption }
            );
        plant.Require<TransformAnimation>().speed = 10;
        return plant;
    }

    /// <summary>Its pivot is the middle of its soil.</summary>
    private static Sprite LongPot(Hue hue) =>
        Drawn.Sprite(
            $"{hue} long flower pot",
            s =>
            {
                s.Shadow(0, 72, 118);
                s.Bold(Forms.Oval(0, 0, 118, 14), Bark.Dark(0.2f), 4);
                s.FlowerPot(0, 74, 244, 70, new Ink(hue.Color));
            }
        );
}
