/*
 * Runs Tazlo's street, where traffic, a crossing pigeon and a piece of litter go on beside the
 * usual visit. Furnish creates the props and must come first, since OnStart sets timers for the
 * taxi and the truck and OnUpdate looks at both in every frame. The pigeon's first tap starts
 * CrossTheRoad, which shares isCrossing with OnUpdate: while it is set, a vehicle that reaches the
 * stop line has its animator halted. Litter dropped in the bin goes through Delivered instead of a
 * tap.
 */
using Tembra.App.Hub.Staging;
using Tembra.Art.Backdrops;
using Tembra.Art.Effects;
using Tembra.Art.Journey;
using Tembra.Art.Sketching;
using Tembra.Art.Sound;
using Tembra.Art.Speech;
using Tembra.Art.Things;

namespace Tembra.App.Hub.Worlds;

/// <summary>
/// Tazlo's street, with pigeons, a taxi, a truck, a cat and a piece of litter that belongs in the bin.
/// </summary>
public sealed class TazloCityGameController() : ZoneGameController(Plan)
{
    private const double TaxiPassesAfter = 5;
    private const double TruckPassesAfter = 15;
    private const float TaxiX = 520;
    private const float TruckX = 870;
    private const float CrossingTime = 2.05f;
    private static readonly Vector2 Crossing = Drawn.Step(-46, -204);

    /// <summary>From left to right, and where a car stops that comes to it from the right.</summary>
    private static readonly (float Left, float Right, float StopLine) Crosswalk = (
        Drawn.OnStage(225, 0).X,
        Drawn.OnStage(345, 0).X,
        Drawn.OnStage(420, 0).X
    );

    /// <summary>
    /// Declared before Plan, whose initialiser reads it, and kept as a field so that the same line
    /// can be taken out of Chat later.
    /// </summary>
    private static readonly Line TidyUp = new(
        "Can you put the paper in the trash can?",
        "¿Puedes poner el papel en el basurero?"
    );

    private static readonly ZonePlan Plan = new(Zone.City, Realm.City, new("Tazlo's City", Homes.City))
    {
        Door = Art.Journey.Doors.Shop,
        DoorLevel = 490,
        GivesLastChance = false,
        Welcome = new("Hey there! I'm Tazlo. Welcome to the big city!", "¡Hola! Soy Tazlo. ¡Esta es la gran ciudad!"),
        Greetings =
        [
            new("Hey, you're back!", "¡Qué bien, volviste!"),
            new("The city is busy today!", "¡Hoy hay mucho movimiento en la ciudad!"),
        ],
        Chat =
        [
            new("Always look both ways before you cross.", "Mira siempre a los dos lados antes de cruzar."),
            TidyUp,
            new("Do you like my red cap?", "¿Te gusta mi gorra roja?"),
        ],
    };

    private static readonly Line[] TidyRemarks =
    [
        new("Thank you for keeping our city clean!", "¡Gracias por mantener limpia nuestra ciudad!"),
        new("Great shot!", "¡Buen tiro!"),
    ];

    private static readonly Line PigeonCrosses = new(
        "That pigeon uses the crosswalk!",
        "¡Esa paloma cruza por las rayas blancas!"
    );

    private static readonly AnimationClip PigeonHop = PropMoves.Hop("Pigeon_Hop", height: 0.35f);
    private static readonly AnimationClip Waddle = PropMoves.Wiggle("Pigeon_RoadCross", 9, beats: 13);
    /// <summary>
    /// Built from the same x at which Furnish places the taxi, so the lap and the resting place
    /// agree. The truck's lap follows the same rule.
    /// </summary>
    private static readonly AnimationClip CarPassBy = PropMoves.Lap("CarPassBy", Drawn.OnStage(TaxiX, 0).X, 3.2f);
    private static readonly AnimationClip TruckPassBy = PropMoves.Lap("TruckPassBy", Drawn.OnStage(TruckX, 0).X, 4.5f);
    private static readonly AnimationClip Stretch = PropMoves.Wiggle("Stretch", 6, beats: 4);
    private static readonly AnimationClip Binned = new AnimationClip("BinTouched", 0.25f, ClipEnd.Hold).Scale(
        "",
        (0, 1),
        (0.25f, 0)
    );

    private Touchable taxi = null!;
    private Touchable truck = null!;
    private Touchable walker = null!;
    private Touchable friend = null!;
    private Segment pigeonWalkAnimationJumpTime = null!;
    private Segment[] dustbinAudioList = [];
    private bool pigeon1HopFinished;
    private bool isCrossing;
    /// <summary>
    /// Name of the prop that last took its turn, or null once a prompt has finished.
    /// </summary>
    private string? lastPlayingId;

    protected override void OnStart()
    {
        base.OnStart();
        // When the child has come for the rocket part, no vehicle sets off by itself, though a tap
        // still starts one.
        if (isRocketPartAchieved)
            return;
        TaxiAndTruckInTimer(TaxiPassesAfter, taxi, CarPassBy);
        TaxiAndTruckInTimer(TruckPassesAfter, truck, TruckPassBy);
    }

    protected override void OnUpdate()
    {
        // Set afresh in every frame, so a halted vehicle drives on from where it stood as soon as
        // isCrossing is cleared.
        foreach (var vehicle in new[] { taxi, truck })
            vehicle.Owner.Require<Animator>().Enabled = !(isCrossing && IsAtStopLine(vehicle));
    }

    protected override void Furnish()
    {
        (pigeonWalkAnimationJumpTime, dustbinAudioList) = (Remark(PigeonCrosses, after: 0.6), Remarks(TidyRemarks));
        truck = Add(Stage.Prop("Truck", Pictures.Truck.Standing(132), TruckX, 622, TruckPassBy), TruckAnimations);
        taxi = Add(Stage.Prop("Taxi", Pictures.Taxi.Standing(144), TaxiX, 632, CarPassBy), TaxiAnimations);
        Add(Stage.Prop("Cat", Pictures.Cat.Standing(104), 1120, 336, Stretch), CatAnimations);

        var pigeon = Drawn.Sprite("Pigeon", WorldProps.Pigeon);
        walker = Add(Stage.Prop("Pigeon 1", pigeon, 286, 712, PigeonHop, Waddle), PlayPigeonAnimations);
        friend = Add(Stage.Prop("Pigeon 2", pigeon, 400, 200, PigeonHop), PlayPigeonAnimations);
        Add(Stage.Prop("Pigeon 3", pigeon, 900, 200, PigeonHop).Mirrored(), PlayPigeonAnimations);
        AddLitter();
    }

    protected override void PromptFinished()
    {
        base.PromptFinished();
        lastPlayingId = null;
    }

    /// <summary>
    /// Vehicles come from the right, so the left edge of the bounds is the nose. On the stage a
    /// nose at 400 lies between 345 and 420 and stops, while one at 340 is already on the stripes
    /// and must drive on.
    /// </summary>
    private static bool IsAtStopLine(Touchable vehicle) =>
        vehicle.Owner.Require<Collider>().Bounds.Min.X is var nose
        && nose >= Crosswalk.Right
        && nose <= Crosswalk.StopLine;

    /// <summary>
    /// The strict comparisons leave out a nose exactly at the right edge, which IsAtStopLine
    /// accepts. No vehicle can thus be halted and on the crosswalk at once, which would keep the
    /// pigeon waiting for good.
    /// </summary>
    private static bool IsOnCrosswalk(Touchable vehicle) =>
        vehicle.Owner.Require<Collider>().Bounds is var body
        && body.Min.X < Crosswalk.Right
        && body.Max.X > Crosswalk.Left;

    private static bool IsUnderWay(Touchable vehicle) => vehicle.Owner.Require<Animator>().CurrentState is not null;

    private void TaxiAndTruckInTimer(double seconds, Touchable vehicle, AnimationClip lap) =>
        After(
            seconds,
            () =>
            {
                // A lap that a tap has already started is left alone, and the timer does not try
                // again. The taxi may still set off while the child is leaving, but the truck may
                // not.
                if (!IsUnderWay(vehicle) && (vehicle == taxi || !IsLeaving))
                    vehicle.Trigger(lap.Name);
            }
        );

    private void TaxiAnimations(Touchable vehicle) => Honk(vehicle, CarPassBy, Sounds.Beep);

    private void TruckAnimations(Touchable vehicle) => Honk(vehicle, TruckPassBy, Sounds.Horn);

    private void CatAnimations(Touchable cat)
    {
        if (TakesTurn(cat))
            PlayAnimationWithAudio(cat, Stretch.Name, Sounds.Meow);
    }

    /// <summary>A horn or a meow rings out before the same thing answers again.</summary>
    private bool TakesTurn(Touchable prop)
    {
        // Only the same prop is held back: a second tap on the taxi during its beep is dropped,
        // but a tap on the cat goes through and makes the cat the last player.
        if (lastPlayingId == prop.Owner.Name && Stage.Audio.sfxAudioSource!.IsPlaying)
            return false;
        lastPlayingId = prop.Owner.Name;
        return true;
    }

    private void Honk(Touchable vehicle, AnimationClip lap, AudioClip horn)
    {
        if (!TakesTurn(vehicle))
            return;
        // During a lap only the horn sounds, so the drive is not started over and the host's
        // current segment is not replaced. The vehicle stays switched on in this case, which is
        // why TakesTurn has to hold back quick taps.
        if (IsUnderWay(vehicle))
            Stage.Sound(horn);
        else
            PlayAnimationWithAudio(vehicle, lap.Name, horn);
    }

    /// <summary>
    /// The one on the pavement crosses the road at its first tap, and a friend on the roof greets it.
    /// </summary>
    private void PlayPigeonAnimations(Touchable pigeon)
    {
        // The roof pigeons only hop, and so does the walker after its one crossing. MoveBy is
        // relative, so a second crossing would carry it on beyond the far side.
        if (pigeon != walker || pigeon1HopFinished)
        {
            PlayAnimationWithAudio(pigeon, PigeonHop.Name, Sounds.Coo);
            return;
        }
        pigeon1HopFinished = true;
        PlayAnimationWithAudio(walker, Waddle.Name, Sounds.Coo, pigeonWalkAnimationJumpTime);
        Run(CrossTheRoad);
    }

    /// <summary>Whatever drives waits for the pigeon, which first lets pass what is on the crosswalk already.</summary>
    private async Task CrossTheRoad()
    {
        // Set before the wait, so that vehicles still on their way stop at the line while those on
        // the stripes clear them. Set afterwards, it would let a new one drive in as the pigeon
        // starts.
        isCrossing = true;
        await Wait.While(() => IsOnCrosswalk(taxi) || IsOnCrosswalk(truck));
        await walker.Owner.MoveBy(Crossing, CrossingTime).Ease(Ease.Linear);
        isCrossing = false;
        // Triggered directly, so the greeting hop makes no sound and does not interrupt what the
        // host is saying.
        if (!IsLeaving)
            friend.Trigger(PigeonHop.Name);
    }

    private void AddLitter()
    {
        var bin = Stage.Picture("Dustbin", Drawn.Sprite("Dustbin", WorldProps.Dustbin), 1004, 724);
        // The offset is half the height, so the box reaches from the bin's own position up to 1.7
        // above it. It is there only as the paper's target and takes no taps itself.
        var opening = bin.Add(
            new BoxCollider
            {
                Size = new(1.3f, 1.7f),
                Offset = new(0, 0.85f),
                TakesPointer = false,
            }
        );
        var sheet = Stage.Picture(
            "Paper",
            Drawn.Sprite("Paper", WorldProps.CrumpledPaper),
            700,
            684,
            SortingLayer.Foreground
        );
        sheet.Add(new Animator { States = new AnimationSet().With(Binned) });
        var paper = Stage.Touch(sheet, default, new Draggable { target = opening, audio = Stage.Audio });
        // Registered without a reaction, so a plain tap does nothing, yet the paper is switched on
        // and off with the other props.
        Add(paper, reaction: null);
        paper.Delivered = () => DustbinTouchedAnimations(paper);
    }

    private void DustbinTouchedAnimations(Draggable paper)
    {
        Chat.Remove(TidyUp);
        Fx.Poof.PlayAt(paper.target.Bounds.Center + Vector2.UnitY / 2, 0.7f);
        Fx.Sparkle.InFront.PlayAt(paper.target.Bounds.Center);
        paper.target.Owner.Play(PropMoves.Nudge);
        // Binned shrinks the paper to nothing in 0.25 seconds and holds it there, and PlayOnce
        // drops it from the props so that it is not switched on again.
        PlayOnce(paper, Binned, Sounds.Fanfare, Chance.Pick(dustbinAudioList));
    }
}
