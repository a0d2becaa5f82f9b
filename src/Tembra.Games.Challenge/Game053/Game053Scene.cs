/*
 * Runs place rounds in which a taxi drives to each right answer, then a finale in which three
 * vehicles are dragged onto their silhouettes. Errands is the shared key: its order fixes the
 * plots, the buildings, the vehicles and the silhouettes, so one index means the same errand in
 * all of them. Build creates the manager with both arrays first and then adds an interaction to
 * each vehicle that refers back to it. The opening ends by starting EndGameAnim, which the
 * finale's steps call as well.
 */
namespace Tembra.Games.Challenge.Game053;

/// <summary>
/// In the city, the child finds places on signposts, and at the end parks each vehicle where it belongs.
/// </summary>
public sealed class Game053Scene() : ChallengeScene(53, Setting.Avenue, new TownPlaces(level: 2))
{
    private const float VehicleSize = 2.3f;
    private const float TaxiSize = 2.6f;
    private const float Kerb = 1.1f;
    private const double DriveTime = 0.9;
    private const float FarLane = 0.1f;
    private const float NearLane = -2.2f;
    private static readonly Vector2 BetweenTheOthers = new(-2.1f, -2.7f);

    /// <summary>
    /// Adding an entry also adds a plot, a silhouette and a counting step, since their number is
    /// taken from the length.
    /// </summary>
    private static readonly (Thing Vehicle, Thing Place)[] Errands =
    [
        (Pictures.Bus, Pictures.School),
        (Pictures.Ambulance, Pictures.Hospital),
        (Pictures.Truck, Pictures.Store),
    ];

    public override Sprite Icon => Pictures.Bus;

    protected override Line Story => new("Let's take a taxi around town!", "¡Vamos a pasear en taxi por la ciudad!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new ChallengeController());
        stage.Options(
            new()
            {
                OnHue = FrameShapes.Signpost,
                Size = new(2.4f, 2.7f),
                Layout = Layout.Ground(Kerb),
            }
        );
        var taxi = stage.Standing(Pictures.Taxi, new Vector2(3.4f, -2.7f), TaxiSize, order: 20);
        foreach (var round in stage.Rounds)
        {
            // Only x changes, so the taxi stays in its lane. The turn before the drive compares
            // with the taxi's position when the signal runs, because by then it stands at an
            // earlier stop and not where it was built.
            var stop = taxi.Position with { X = round.Right.Home.X };
            round
                .Solved.Before.Sound(Sounds.Horn)
                .Signal(() => taxi.Picture().FlipX = stop.X > taxi.Position.X, "turn to the place")
                .Move(taxi, stop, DriveTime);
        }

        // It makes room for the others, and is back for the farewell.
        stage.Rounds[^1].Solved.After.Leaves(taxi).Wait(1);

        var street = new SceneObject("Street", stage.Play);
        // One row for everything in the finale: buildings use the plots as they are, while
        // silhouettes and vehicles take over x and replace y with FarLane or NearLane.
        var plots = Layout.Row(Kerb).Places(Errands.Length, 0);
        var opening = stage.Finale(
            street,
            new("Drag each vehicle to its shadow.", "Arrastra cada vehículo a su sombra.")
        );
        // The taxi has driven off after the last round, so it is placed and turned before Enters
        // brings it back.
        stage
            .Ending.Before.Signal(
                () => (taxi.Position, taxi.Picture().FlipX) = (BetweenTheOthers, false),
                "the taxi turns round"
            )
            .Enters(taxi);
        foreach (var (errand, plot) in Errands.Zip(plots))
            stage.Standing(errand.Place, plot, size: 3.1f, street, order: -6);
        // Right answers of the rounds that are no errand's place. Except also drops repeats, and
        // Zip stops at two because there are two positions, one at either end of the street.
        var others = stage
            .Rounds.Select(round => round.Right.Choice.Picture)
            .Except(Errands.Select(errand => errand.Place.Sprite));
        foreach (var (place, x) in others.Zip([-6.2f, 6.2f]))
            stage.Standing(place, new Vector2(x, Kerb), size: 2.1f, street, order: -6);

        // The step callback in the initializer needs this name before the object exists, but reads
        // it only when it is called.
        Game_053_EndGameManager finale = null!;
        // Vehicles start one plot further on than their silhouettes, wrapping round: the bus at
        // plot 1, the ambulance at 2 and the truck at 0. None begins below its own silhouette.
        finale = stage.Rig.Root.Add(
            new Game_053_EndGameManager
            {
                endGameObjects =
                [
                    .. Errands.Select(
                        (errand, index) =>
                            stage
                                .Prop(
                                    errand.Vehicle,
                                    plots[(index + 1) % plots.Length] with
                                    {
                                        Y = NearLane,
                                    },
                                    VehicleSize,
                                    street
                                )
                                .Touchable()
                    ),
                ],
                endGameTargetObjects =
                [
                    .. Errands.Zip(
                        plots,
                        (errand, plot) =>
                            stage.Prop(
                                errand.Vehicle.Sprite.Silhouette(),
                                plot with
                                {
                                    Y = FarLane,
                                },
                                VehicleSize,
                                street
                            )
                    ),
                ],
                successfulAnsDraggedClip = Sounds.Snap,
                endGameOppTime = stage.FinaleSteps(
                    Errands.Length,
                    (steps, step) => steps.Sound(Sounds.Horn).Wait(0.6).Say(Patter.Count(step + 1)),
                    () => finale.EndGameAnim()
                ),
            }
        );
        opening.End = finale.EndGameAnim;

        // Read back from the manager, so this loop has to come after the assignment above.
        foreach (var (index, vehicle) in finale.endGameObjects.Index())
        {
            // The group sorts the vehicle and its parts as one, so another vehicle cannot come
            // between them.
            vehicle.OnShadow().Add(new SortingGroup { Order = 10 });
            vehicle.Add(
                new Game_053_InteractionManager
                {
                    endGameManagerInstance = finale,
                    endGameObjID = index + 1,
                    particleEffect = Fx.Sparkle.CreateHidden(vehicle).Owner,
                }
            );
            // The index picks the silhouette of the same errand, and the turn counts only while
            // the manager is waiting for the child.
            stage.Key.Ending.Add(
                new Turn(Move.Drag(vehicle, finale.endGameTargetObjects[index])) { When = () => finale.WaitsForChild }
            );
        }
    }
}
