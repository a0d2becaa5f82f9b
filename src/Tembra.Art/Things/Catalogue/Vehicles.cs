/*
 * Adds vehicles, and things that belong with them such as the anchor and the traffic light, to
 * Pictures. Several Spanish names build on one another, as with el camión and el camión de
 * bomberos, so a new name should be checked against its neighbours in both languages.
 */
namespace Tembra.Art.Things;

public static partial class Pictures
{
    public static readonly Thing Airplane = new(Topic.Vehicles, "airplane", "el avión");
    public static readonly Thing Ambulance = new(Topic.Vehicles, "ambulance", "la ambulancia");
    /// <summary>
    /// Ancla is a feminine noun with "el" before its stressed a; its plural is las anclas.
    /// </summary>
    public static readonly Thing Anchor = new(Topic.Vehicles, "anchor", "el ancla");
    public static readonly Thing Bike = new(Topic.Vehicles, "bike", "la bicicleta");
    /// <summary>
    /// The diminutive barquito keeps this apart from Ship, which is el barco.
    /// </summary>
    public static readonly Thing Boat = new(Topic.Vehicles, "boat", "el barquito");
    public static readonly Thing Bus = new(Topic.Vehicles, "bus", "el autobús");
    /// <summary>
    /// Passes its posture explicitly, unlike the other vehicles, which rely on the constructor's
    /// default.
    /// </summary>
    public static readonly Thing Canoe = new(Topic.Vehicles, "canoe", "la canoa", Posture.Stands);
    public static readonly Thing Car = new(Topic.Vehicles, "car", "el carro");
    public static readonly Thing FireTruck = new(Topic.Vehicles, "fire truck", "el camión de bomberos");
    public static readonly Thing Helicopter = new(Topic.Vehicles, "helicopter", "el helicóptero");
    public static readonly Thing Motorcycle = new(Topic.Vehicles, "motorcycle", "la moto");
    public static readonly Thing PoliceCar = new(Topic.Vehicles, "police car", "la patrulla");
    /// <summary>
    /// Extends the name of Car, el carro, with "de carreras"; the plural changes the first noun
    /// alone, carros de carreras.
    /// </summary>
    public static readonly Thing RaceCar = new(Topic.Vehicles, "race car", "el carro de carreras");
    public static readonly Thing Rocket = new(Topic.Vehicles, "rocket", "el cohete");
    public static readonly Thing Scooter = new(Topic.Vehicles, "scooter", "el monopatín");
    public static readonly Thing Ship = new(Topic.Vehicles, "ship", "el barco");
    public static readonly Thing Sled = new(Topic.Vehicles, "sled", "el trineo");
    public static readonly Thing Taxi = new(Topic.Vehicles, "taxi", "el taxi");
    public static readonly Thing Tractor = new(Topic.Vehicles, "tractor", "el tractor");
    public static readonly Thing TrafficLight = new(Topic.Vehicles, "traffic light", "el semáforo");
    public static readonly Thing Train = new(Topic.Vehicles, "train", "el tren");
    public static readonly Thing Truck = new(Topic.Vehicles, "truck", "el camión");
    public static readonly Thing Van = new(Topic.Vehicles, "van", "la camioneta");
    public static readonly Thing Wagon = new(Topic.Vehicles, "wagon", "la carreta");
    public static readonly Thing Wheel = new(Topic.Vehicles, "wheel", "la rueda");
    public static readonly Thing Wheelchair = new(Topic.Vehicles, "wheelchair", "la silla de ruedas");
}
